import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageStrip } from './PageStrip';

type Props<Item> = {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** What lies over the pages, such as `PageDots`. */
  renderOver?: (page: number) => ReactNode;
  /** The pages lie one below the other. */
  vertical?: boolean;
  /** Turns the page after so many milliseconds, and begins anew after the last one. */
  turnEvery?: number;
  /** Says how high it is, mostly by an `aspectRatio`. Without it all pages are as high as the highest one. */
  style?: StyleProp<ViewStyle>;
};

/** Pages that are swiped one at a time. Those that turn by themselves stand still while another screen is shown. */
export function Carousel<Item>({ items, renderItem, renderOver, vertical, turnEvery = 0, style }: Props<Item>) {
  const strip = useRef<PageStrip>(null);
  const [page, setPage] = useState(0);
  const [held, setHeld] = useState(false);

  const turns = useIsFocused() && !held && turnEvery > 0 && items.length > 1;
  useEffect(() => {
    if (!turns) return;
    const next = page < items.length ? page + 1 : 0; // there may have been more items before
    const timer = setTimeout(() => strip.current?.turnTo(next), turnEvery);
    return () => clearTimeout(timer);
  }, [turns, turnEvery, page]);

  // After the last page comes a copy of the first one. Once that is reached, the true one takes its place unseen.
  const pages = items.map((item, index) => renderItem(item, index));
  if (turnEvery && items.length > 1)
    pages.push(
      <View style={styles.copy} aria-hidden>
        {pages[0]}
      </View>,
    );

  const onTurn = (page: number) => {
    if (page === items.length) strip.current?.turnTo(0, false);
    setPage(page % items.length);
  };

  return (
    <View style={style}>
      <PageStrip
        ref={strip}
        vertical={vertical}
        onTurn={onTurn}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {pages}
      </PageStrip>
      {renderOver?.(page)}
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { flex: 1 },
});
