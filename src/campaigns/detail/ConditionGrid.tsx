/*
 * Lays out condition rows as cells, two to a line. A title with an explanation is a button that
 * opens an alert; a title alone is plain text, in which the first line break becomes a space;
 * without a title the value stands alone across the full width.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { MarkedText } from '@/ui/MarkedText';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ConditionRow } from './conditionRows';

/** What a campaign asks for. Free texts take a line of their own. */
export const ConditionGrid = ({ rows }: { rows: ConditionRow[] }) => (
  <View style={styles.grid}>
    {rows.map(({ title, value, explanation }, index) => (
      <View key={index} collapsable={false} style={[styles.cell, !title && styles.wide]}>
        {title && explanation && (
          <UIButton
            style={styles.explained}
            onPress={() => showAlert({ title: I18n.t(title), text: I18n.t(explanation) })}
          >
            <MarkedText text={I18n.t(title)} style={styles.title} />
          </UIButton>
        )}
        {title && !explanation && <Text style={styles.title}>{I18n.t(title).replace(/\s*\n/, ' ')}</Text>}
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

/**
 * A basis of 45% leaves room for two cells and the gap, and flexGrow widens an odd last one to the
 * whole line. In explained, the margin of -14 undoes the padding of 14, so the area to press grows
 * while the layout stays as it was.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: 4,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Colors.gray_F7F7F7,
  },
  wide: { flexBasis: '100%' },
  explained: { alignSelf: 'flex-start', marginVertical: -14, paddingVertical: 14 },
  title: { ...Styles.size_12, color: Colors.gray_808080 },
  value: { fontWeight: '500' },
});
