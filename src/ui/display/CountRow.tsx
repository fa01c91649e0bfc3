/*
 * Lays out equally wide cells, each with a value over its name, and shrinks the font of a value to
 * the room its cell has. That room is worked out from the number of counts and not measured, so it
 * is the same on wide screens.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/Colors';
import { fittingSize } from '@/ui/fittingSize';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Only undefined counts as unknown: 0 and an empty string are treated as values.
 */
export type Count = {
  name: string;
  /** Missing while it isn't known: an outline keeps its place. */
  value?: string | number;
  /** Of the value. */
  color?: string;
};

type Props = {
  counts: readonly Count[];
  /** White lines between the cells. */
  divided?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Figures side by side on a grey band, each over its name. */
export function CountRow({ counts, divided, style }: Props) {
  // The 12 is the padding at both sides of a cell. Three counts leave 92 points each, four leave
  // 66. With no counts this is Infinity, but then no cell uses it.
  const room = 312 / counts.length - 12; // on a narrow phone
  return (
    <View style={[styles.row, style]}>
      {counts.map(({ name, value, color }, index) => (
        <Fragment key={index}>
          {divided && index > 0 && <View style={styles.divider} />}
          <View accessible style={styles.cell}>
            {value === undefined ? (
              <Outline width={48} height={16} />
            ) : (
              <Text style={[styles.value, { fontSize: fittingSize(String(value), room, 12) }, color && { color }]}>
                {value}
              </Text>
            )}
            <Text style={styles.name}>{name}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Cells align at their top, so a name that wraps onto a second line doesn't push its value out of
 * line with the others.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, marginHorizontal: 16, backgroundColor: '#F7F8F9' },
  divider: { width: 1, height: 33, backgroundColor: Colors.white },
  cell: { flex: 1, alignSelf: 'flex-start', alignItems: 'center', gap: 4, paddingVertical: 10, paddingHorizontal: 6 },
  value: { ...Styles.size_12, fontWeight: '500' },
  name: { ...Styles.size_10, textAlign: 'center', color: Colors.gray_808080 },
});
