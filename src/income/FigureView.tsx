import { useContext } from 'react';
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title: string;
  /** A press on the title shows it. */
  explanation?: string;
  /** As it is shown. Without one it isn't known yet: an outline keeps its place. */
  value?: string;
  /** How much more it is than before: "+Rp900". */
  change?: string;
  /** Leads on from the value. */
  onPress?: () => void;
  /** Smaller or larger than usual. */
  valueStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** One figure: what it is, how much, and how it has changed. */
export function FigureView({ title, explanation, value, change, onPress, valueStyle, style }: Props) {
  const { text, faintText, line } = useContext(Look);
  return (
    <View style={[styles.figure, style]}>
      <UIButton style={styles.title} disabled={!explanation} onPress={() => showAlert({ title, text: explanation })}>
        <Text style={[styles.name, { color: faintText }]}>{title}</Text>
        {explanation && <Image source={require('@/res/home/Mission/wenhao.png')} />}
      </UIButton>
      {value === undefined ? (
        <View style={[styles.unknown, { backgroundColor: line }]} />
      ) : (
        <UIButton style={styles.value} disabled={!onPress} onPress={onPress}>
          <Text style={[styles.number, { color: text }, valueStyle]} numberOfLines={1}>
            {value}
          </Text>
          {onPress && <Image source={require('@/res/income/right_g.png')} />}
        </UIButton>
      )}
      {change && value !== undefined && <Change text={change} />}
    </View>
  );
}

/** Blue and up, or red and down. */
export function Change({ text }: { text: string }) {
  const falls = text.startsWith('-');
  return (
    <View style={styles.change}>
      <Image source={falls ? require('@/res/income/down_red.png') : require('@/res/income/up_blue.png')} />
      <Text style={[styles.changeText, falls && styles.falls]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: 'flex-start', gap: 4 },
  title: { ...Styles.row, gap: 4, maxWidth: '100%', marginVertical: -14, paddingVertical: 14 },
  name: { ...Styles.size_12, flexShrink: 1 },
  value: { ...Styles.row, gap: 2, maxWidth: '100%' },
  number: { ...Styles.size_16, flexShrink: 1, fontWeight: '700' },
  unknown: { width: 72, height: 14, marginVertical: 3, borderRadius: 4 },
  change: { ...Styles.row, gap: 2 },
  changeText: { ...Styles.size_12, color: '#2F6BFF' },
  falls: { color: Colors.red_FA0C43 },
});
