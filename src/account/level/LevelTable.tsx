/*
 * Lays out a fixed list of levels as a table with a heading row. Heading and rows share the same
 * three column styles, which is what keeps the columns aligned, as there is no real table layout.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { fillIn } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Each level, the experience that it takes, and how much more cashback it brings. */
const levels = [
  { name: 'L1', experience: '0-2999' },
  { name: 'L2', experience: '3000-9999', rise: '10%' },
  { name: 'L3', experience: '10000 Diatas', rise: '20%' },
];

/**
 * A level without `rise` gets a dash; for the others the percentage is filled into the translated
 * sentence, so L2 shows it with 10%.
 */
export const LevelTable = () => (
  <View style={styles.table}>
    <View style={[styles.row, styles.heading]}>
      <Text style={[styles.name, styles.text]}>{I18n.t('my.lv')}</Text>
      <Text style={[styles.experience, styles.text]}>{I18n.t('my.exp')}</Text>
      <Text style={[styles.rise, styles.text]}>{I18n.t('my.komisi')}</Text>
    </View>
    {levels.map(({ name, experience, rise }) => (
      <View key={name} style={styles.row}>
        <View style={styles.name}>
          <Text style={styles.chip}>{name}</Text>
        </View>
        <Text style={[styles.experience, styles.text]}>{experience}</Text>
        <Text style={[styles.rise, styles.text]}>{rise ? fillIn(I18n.t('my.levelHight'), rise) : '——'}</Text>
      </View>
    ))}
  </View>
);

/**
 * The columns share the width 1 : 2 : 3 after borders, padding and gaps. A table 342 wide leaves
 * 342 - 2 - 24 - 16 = 300, hence 50, 100 and 150. `alignItems` keeps a chip as narrow as its text.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 8, borderColor: Colors.gray_F2F2F2, overflow: 'hidden' },
  row: { ...Styles.row, gap: 8, minHeight: 40, paddingHorizontal: 12 },
  heading: { backgroundColor: Colors.gray_F7F7F7 },
  name: { flex: 1, alignItems: 'flex-start' },
  experience: { flex: 2 },
  rise: { flex: 3 },
  text: Styles.size_12,
  chip: {
    ...Styles.size_10,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontWeight: '600',
    color: Colors.red_FA0C43,
    backgroundColor: '#FFE9ED',
  },
});
