import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, Image, type ImageProps, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  tabs: readonly string[];
  selected: number;
  onPress: (index: number) => void;
  /** Stand above the texts. */
  pictures?: readonly ImageProps['source'][];
  /** The chosen tab is black, or white on a dark page, rather than red. */
  plain?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * A row of texts of which one is chosen. Up to five share the width, two or three of them equally, on two lines where
 * they are long. More than fit are scrolled, and the chosen one comes to the middle.
 */
export function TabStrip({ tabs, selected, onPress, pictures, plain, style }: Props) {
  const { isDark, text, faintText } = useContext(Look);
  const color = plain ? text : Colors.red_FA0C43;
  const isSpread = tabs.length > 1 && tabs.length <= 5;
  const strip = useRef<ScrollView>(null);
  /** Of the tabs. A browser tells when one has another size, but not when it has moved. */
  const [widths] = useState<number[]>([]);
  const [width, setWidth] = useState(0);
  const isEqual = isSpread && tabs.length < 4 && width > 0;
  /** Where the line under the chosen tab begins. At first it is out of sight. */
  const [line] = useState(() => new Animated.Value(-LINE_WIDTH));

  const showSelected = () => {
    const own = widths[selected];
    if (!own || !width) return;
    const middle = widths.slice(0, selected).reduce((sum, next) => sum + next, PADDING + own / 2);
    strip.current?.scrollTo({ x: middle - width / 2, animated: true });
    Animated.timing(line, { toValue: middle - LINE_WIDTH / 2, duration: 100, useNativeDriver }).start();
  };
  useEffect(showSelected, [selected, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, isDark && styles.dark, style]}
      contentContainerStyle={styles.row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {tabs.map((tab, index) => (
        <UIButton
          key={index} // two may have the same name
          accessibilityRole="tab"
          aria-selected={index === selected}
          style={[styles.tab, isSpread && styles.spread, isEqual && { width: (width - 2 * PADDING) / tabs.length }]}
          onPress={() => onPress(index)}
          onLayout={({ nativeEvent }) => {
            widths[index] = nativeEvent.layout.width;
            if (index <= selected) showSelected();
          }}
        >
          {pictures?.[index] && <Image source={pictures[index]} style={styles.picture} />}
          <Text style={[styles.title, { color: index === selected ? color : faintText }]}>{tab}</Text>
        </UIButton>
      ))}
      <Animated.View style={[styles.line, { backgroundColor: color, transform: [{ translateX: line }] }]} />
    </ScrollView>
  );
}

const LINE_WIDTH = 40;
const PADDING = 6;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.clear },
  row: { flexGrow: 1, paddingHorizontal: PADDING },
  tab: { ...Styles.center, minWidth: 44, minHeight: 44, gap: 10, paddingVertical: 12, paddingHorizontal: 10 },
  spread: { flexGrow: 1, paddingHorizontal: 8 },
  picture: { width: 25, height: 25 },
  title: { fontWeight: '500', textAlign: 'center' },
  line: { position: 'absolute', left: 0, bottom: 4, width: LINE_WIDTH, height: 3, borderRadius: 2 },
});
