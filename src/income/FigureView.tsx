import { useContext } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { fittingSize } from '@/ui/fittingSize';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import { MarkedText } from '@/ui/MarkedText';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

export type FigureProps = {
  title: string;
  /** A press on the title shows it, under the title or a heading of its own. */
  explanation?: string;
  heading?: string;
  /** As it is shown. Without one it isn't known yet: an outline keeps its place. */
  value?: string;
  /** How much more it is than before: "+Rp900". An empty text keeps its place. */
  change?: string;
  /** Leads on from the value, or shows more below it. */
  onPress?: () => void;
  /** Whether more shows there. */
  isOpen?: boolean;
  /** It leads a card, and its change stands beside it. */
  large?: boolean;
  /** Of the value: red for what the user earns. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One figure: what it is, how much, and how it has changed. */
export function FigureView({
  title,
  explanation,
  heading = title,
  value,
  change,
  onPress,
  isOpen,
  large,
  color,
  style,
}: FigureProps) {
  const { text, faintText } = useContext(Look);
  const name = [Styles.size_12, { color: faintText }];
  const room = onPress ? ROOM - 18 : ROOM;
  return (
    <View collapsable={false} style={[styles.figure, style]}>
      <UIButton
        style={styles.title}
        onPress={explanation ? () => showAlert({ title: heading, text: explanation }) : undefined}
      >
        {explanation ? <MarkedText text={title} style={name} /> : <Text style={name}>{title}</Text>}
      </UIButton>
      {value === undefined ? (
        <Outline
          width={large ? 140 : 72}
          height={large ? 20 : 14}
          style={large ? styles.largeUnknown : styles.unknown}
        />
      ) : (
        <View style={[styles.amount, large && styles.line, !onPress && styles.still]}>
          <UIButton style={styles.value} aria-expanded={isOpen} onPress={onPress}>
            <Text
              style={[
                styles.number,
                large ? Styles.size_24 : { fontSize: fittingSize(value, room, 16) },
                { color: color ?? text },
              ]}
            >
              {value}
            </Text>
            {onPress && <Image source={require('@/res/income/right_g.png')} style={isOpen && styles.open} />}
          </UIButton>
          {!!change && <Change text={change} />}
        </View>
      )}
      {change === '' && <View style={styles.unknownChange} />}
    </View>
  );
}

/** Blue and up, or red and down. */
function Change({ text }: { text: string }) {
  const falls = text.startsWith('-');
  return (
    <View style={styles.change}>
      <Image source={falls ? require('@/res/income/down_red.png') : require('@/res/income/up_blue.png')} />
      <Text style={[styles.changeText, falls && styles.falls]}>{text}</Text>
    </View>
  );
}

/** On half of a narrow phone, in points. */
const ROOM = 128;

const styles = StyleSheet.create({
  figure: { alignItems: 'flex-start', gap: 4 },
  /** Beside one on two lines it is as high, so that the amounts stand side by side. */
  title: { flexGrow: 1, minWidth: 44, maxWidth: '100%', marginVertical: -14, paddingVertical: 14 },
  amount: { maxWidth: '100%', rowGap: 2 },
  still: { pointerEvents: 'none' }, // what lies below takes the touches: the title can be pressed 44 points high
  /** Can be pressed further below than above, where the title is. */
  value: { ...Styles.row, gap: 2, minWidth: 44, marginTop: -4, marginBottom: -20, paddingTop: 4, paddingBottom: 20 },
  number: { ...Styles.size_16, flexShrink: 1, fontWeight: '700' },
  open: { transform: [{ rotate: '90deg' }] },
  unknown: { maxWidth: '80%', marginVertical: 3 },
  unknownChange: { height: 14 },
  line: { ...Styles.row, flexWrap: 'wrap', columnGap: 8 },
  largeUnknown: { marginVertical: 4 },
  change: { ...Styles.row, gap: 2 },
  changeText: { ...Styles.size_12, flexShrink: 1, color: '#2F6BFF' },
  falls: { color: Colors.red_FA0C43 },
});
