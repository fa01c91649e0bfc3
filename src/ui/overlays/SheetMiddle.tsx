import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { inputInUse } from '@/platform/inputInUse';

/** How far above the foot of a sheet an input stays, at least. */
const GAP = 8;

/** The part of a sheet that scrolls. When the keyboard takes some of its height, the input in use stays in sight. */
export function SheetMiddle({ children }: { children: ReactNode }) {
  const view = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrolled = useRef(0);

  const showInput = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!content.current) return;
    inputInUse()?.measureLayout(content.current, (_left, top, _width, height) => {
      const lowest = top + height + GAP - layout.height;
      if (lowest > scrolled.current) view.current?.scrollTo({ y: lowest });
    });
  };

  return (
    <ScrollView
      ref={view}
      style={styles.middle}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
      onLayout={showInput}
    >
      <View ref={content} style={styles.content}>
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 16 },
});
