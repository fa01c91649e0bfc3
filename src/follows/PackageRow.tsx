import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

type Props = {
  /** What one gets. */
  children: ReactNode;
  /** In white. */
  price: ReactNode;
  /** The button's name: what one gets, and for how much. */
  label: string;
  waitTime?: number;
  onBuy: () => void;
};

/** Coins for money, or followers for coins. */
export const PackageRow = ({ children, price, label, waitTime, onBuy }: Props) => (
  <View style={styles.row}>
    {children}
    <UIButton accessibilityLabel={label} style={styles.button} waitTime={waitTime} onPress={onBuy}>
      <View style={styles.price}>{price}</View>
    </UIButton>
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  button: { minWidth: 112, paddingVertical: 5 },
  price: {
    ...Styles.center,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    ...gradient('linear-gradient(90deg, #FB4972, #FA0C43)'),
  },
});
