/*
 * Draws a row that can be pressed: an icon, a text, the country's currency if asked for, and an
 * arrow. The text takes all spare width, which keeps the currency and the arrow at the far edge.
 */
import { Image, type ImageProps, StyleSheet } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  icon: ImageProps['source'];
  text: string;
  /** Names the currency that is paid out. */
  showCurrency?: boolean;
  onPress: () => void;
};

/** Leads to where a withdrawal goes, or may go. */
export const AccountRow = ({ icon, text, showCurrency, onPress }: Props) => (
  <UIButton style={styles.row} onPress={onPress}>
    <Image source={icon} />
    <Text style={styles.text}>{text}</Text>
    {showCurrency && <Text style={styles.currency}>{countrySetting('moneyType')}</Text>}
    <Image source={require('@/res/my/info_arrow.png')} />
  </UIButton>
);

/**
 * `minHeight` instead of a fixed height lets the row grow when a long text wraps.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, minHeight: 56 },
  text: { flex: 1, lineHeight: 20, fontWeight: '500' },
  currency: { ...Styles.size_12, color: Colors.gray_808080 },
});
