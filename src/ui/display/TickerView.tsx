import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Carousel } from './Carousel';

export type TickerLine = { title: string; action?: () => void };

type Props = {
  lines: readonly TickerLine[];
  height?: number;
  /** Of the text and the signs. */
  color?: string;
  hideArrow?: boolean;
  /** Into how many lines a long message may break. */
  textLines?: number;
  style?: StyleProp<ViewStyle>;
};

/** Short messages that follow one another in a strip of one line. Without any, there is no strip. */
export function TickerView({ lines, height = 48, color = Colors.white, hideArrow, textLines = 1, style }: Props) {
  if (lines.length === 0) return null;
  return (
    <View style={[styles.strip, style]}>
      <Image source={require('@/res/my/team/message.png')} tintColor={color} />
      <View style={styles.window}>
        <Carousel
          items={lines}
          vertical
          style={{ height }}
          turnEvery={3500}
          renderItem={({ title, action }) => (
            <UIButton style={styles.line} onPress={action}>
              <Text style={[styles.title, { color }]} numberOfLines={textLines}>
                {title}
              </Text>
              {!hideArrow && <Image source={require('@/res/my/white_arrow.png')} tintColor={color} />}
            </UIButton>
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { ...Styles.row, gap: 8, paddingHorizontal: 16, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  window: { flex: 1 },
  line: { ...Styles.between, flex: 1 },
  title: { ...Styles.size_12, flexShrink: 1 },
});
