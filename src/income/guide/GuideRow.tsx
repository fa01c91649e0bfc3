/*
 * Draws one underlined row in the colors of the surrounding `Look`. The optional props make the
 * difference: `detail` adds a second column, and `onPress` adds an arrow that marks the row as a
 * link.
 */
import { useContext } from 'react';
import { Image, StyleSheet } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; detail?: string; onPress?: () => void };

/** A line of a table, or a way to something that explains more. */
export function GuideRow({ title, detail, onPress }: Props) {
  const { text, line } = useContext(Look);
  return (
    <UIButton style={[styles.row, { borderColor: line }]} onPress={onPress}>
      <Text style={[styles.text, { color: text }]}>{title}</Text>
      {detail && <Text style={[styles.text, { color: text }]}>{detail}</Text>}
      {onPress && <Image source={require('@/res/income/guide/arrow_r.png')} />}
    </UIButton>
  );
}

/**
 * Title and detail both have `flex: 1`, so they share the width evenly and the columns of stacked
 * rows line up.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 8, minHeight: 44, paddingVertical: 6, borderBottomWidth: 1 },
  text: { ...Styles.size_12, flex: 1 },
});
