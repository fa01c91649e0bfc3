import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';

type Props<Item> = {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** What lies over the pages, such as `PageDots`. */
  renderOver?: (page: number) => ReactNode;
  onPageChange?: (page: number) => void;
  height: number;
  width?: number;
  /** Turns the page after so many milliseconds, and begins anew after the last one. */
  turnEvery?: number;
};

/** Pages side by side, swiped by hand. While the user is on another page of the application it stands still. */
export function Carousel<Item>(props: Props<Item>) {
  const { items, renderItem, renderOver, onPageChange, height, width = SCREEN_WIDTH, turnEvery = 0 } = props;
  const strip = useRef<ScrollView>(null);
  const [position, setPosition] = useState(0);
  const [held, setHeld] = useState(false);
  const turns = useIsFocused() && !held && turnEvery > 0 && items.length > 1;

  useEffect(() => {
    if (!turns) return;
    const turn = () => strip.current?.scrollTo({ x: (position + 1) * width });
    const timer = setTimeout(turn, turnEvery);
    return () => clearTimeout(timer);
  }, [turns, turnEvery, position, width]);

  // After the last page comes a copy of the first one. Once that is reached, the true one takes its place unseen.
  const pages = turnEvery && items.length > 1 ? [...items, ...items.slice(0, 1)] : items;

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    if (x > items.length * width - 1) strip.current?.scrollTo({ x: 0, animated: false });
    const next = Math.round(x / width) % items.length;
    if (next === position) return;
    setPosition(next);
    onPageChange?.(next);
  };

  return (
    <View style={{ width, height }}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {pages.map((item, index) => (
          <View key={index} style={{ width, height }}>
            {renderItem(item, index % items.length)}
          </View>
        ))}
      </ScrollView>
      {renderOver?.(position)}
    </View>
  );
}
