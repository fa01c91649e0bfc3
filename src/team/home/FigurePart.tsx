/*
 * Shows a title over a value with a percent sign, and adds the percentage beside them while it is
 * open. Whether it is open is known to this part alone, so several can be open side by side.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; value: string; percentText: string };

/** A part of a figure. A press tells its percentage. */
export function FigurePart({ title, value, percentText }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <View collapsable={false} style={styles.part}>
      <Text style={styles.title}>{title}</Text>
      <UIButton style={styles.row} aria-expanded={open} onPress={() => setOpen(!open)}>
        <Text style={styles.value}>{value}</Text>
        <Image source={require('@/res/my/team/percent.png')} />
        {open && <Text style={styles.percent}>{percentText}</Text>}
      </UIButton>
    </View>
  );
}

/**
 * In `row` the negative margin cancels the padding: the area to press grows by 12 above and below
 * while the layout stays as it was. In `percent`, `overflow` clips the background to the round
 * corners.
 */
const styles = StyleSheet.create({
  part: { gap: 4 },
  title: { ...Styles.size_12, color: Colors.gray_808080 },
  row: { ...Styles.row, gap: 4, marginVertical: -12, paddingVertical: 12 },
  value: { fontWeight: '600' },
  percent: {
    ...Styles.size_10,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.black_333,
  },
});
