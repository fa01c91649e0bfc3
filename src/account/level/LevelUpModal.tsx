/*
 * Shows the new level in the title of a card, and below it the gain in cashback against the old
 * level. It keeps no state; both grades come in as props.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { CardModal } from '@/ui/overlays/CardModal';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

export type GradeLevelInfo = { oldGrade: number; newGrade: number };

/** Each level brings as much more cashback, in percent. */
const STEP = 10;

/**
 * The gain is counted from the old level, not from the first: from 1 to 3 it is (3 - 1) * 10 =
 * 20%, from 2 to 3 it is 10%. `newGrade` must be the higher one, or the figure is zero or
 * negative.
 */
export const LevelUpModal = ({ oldGrade, newGrade }: GradeLevelInfo) => (
  <CardModal picture={require('@/res/popup/level.png')} title={`${I18n.t('my.aboard', { name: newGrade })} !`}>
    <Text style={styles.caption}>{I18n.t('my.cashbackVantaro')}</Text>
    <View style={Styles.row}>
      <Text style={styles.rise}>{(newGrade - oldGrade) * STEP}%</Text>
      <Image source={require('@/res/home/homePage/growth.png')} />
    </View>
    <Text style={styles.comparison}>
      {I18n.t('my.higherThan')}
      {oldGrade}
    </Text>
  </CardModal>
);

const styles = StyleSheet.create({
  caption: { marginTop: 12, color: Colors.gray_666 },
  rise: { ...Styles.size_32, marginRight: 4, fontWeight: '700', color: Colors.red_FA0C43 },
  comparison: { ...Styles.size_12, color: Colors.gray_999 },
});
