import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';

type Props<Item> = {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** What lies over the pages, such as `PageDots`. */
  renderOver?: (page: number) => ReactNode;
  height: number;
  width?: number;
  /** The pages lie one below the other, as wide as their place. */
  vertical?: boolean;
  firstPage?: number;
  /** Turns the page after so many milliseconds, and begins anew after the last one. */
  turnEvery?: number;
};

/** Pages that are swiped one at a time. Those that turn by themselves stand still while another screen is shown. */
export function Carousel<Item>(props: Props<Item>) {
  const { items, renderItem, renderOver, vertical, firstPage = 0, turnEvery = 0 } = props;
  const { height, width = SCREEN_WIDTH } = props;
  const size = vertical ? { height } : { width, height };
  const strip = useRef<ScrollView>(null);
  const [page, setPage] = useState(firstPage);
  const [held, setHeld] = useState(false);

  const length = vertical ? height : width;
  const placeOf = (index: number) => (vertical ? { x: 0, y: index * length } : { x: index * length, y: 0 });
  const goTo = (index: number, animated: boolean) => strip.current?.scrollTo({ ...placeOf(index), animated });

  // A phone begins at `contentOffset`; a browser has to be told.
  useLayoutEffect(() => {
    if (firstPage) goTo(firstPage, false);
  }, []);

  const turns = useIsFocused() && !held && turnEvery > 0 && items.length > 1;
  useEffect(() => {
    if (!turns) return;
    const next = page < items.length ? page + 1 : 0; // there may have been more items before
    const timer = setTimeout(() => goTo(next, true), turnEvery);
    return () => clearTimeout(timer);
  }, [turns, turnEvery, page]);

  // After the last page comes a copy of the first one. Once that is reached, the true one takes its place unseen.
  const pages = turnEvery && items.length > 1 ? [...items, ...items.slice(0, 1)] : items;

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset[vertical ? 'y' : 'x'];
    if (place > items.length * length - 1) goTo(0, false);
    setPage(Math.round(place / length) % items.length);
  };

  return (
    <View style={size}>
      <ScrollView
        ref={strip}
        horizontal={!vertical}
        pagingEnabled
        contentOffset={placeOf(firstPage)}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {pages.map((item, index) => (
          <View key={index} style={size}>
            {renderItem(item, index % items.length)}
          </View>
        ))}
      </ScrollView>
      {renderOver?.(page)}
    </View>
  );
}
