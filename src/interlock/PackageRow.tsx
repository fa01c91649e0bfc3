/*
 * Lays out one offer as a row, what one gets first and a CoinButton with its price after it, and
 * leaves the buying to `onBuy`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Styles } from '@/ui/Styles';
import { CoinButton } from './CoinButton';

type Props = {
  /** What one gets. */
  children: ReactNode;
  price: ReactNode;
  waitTime?: number;
  onBuy: () => void;
};

/** Coins for money, or followers for coins. */
export const PackageRow = ({ children, price, waitTime, onBuy }: Props) => (
  <View style={styles.row}>
    {children}
    <View style={styles.button}>
      <CoinButton waitTime={waitTime} onPress={onBuy}>
        {price}
      </CoinButton>
    </View>
  </View>
);

/**
 * At least 112 wide, more than the 84 of a button's face, so short prices of different lengths
 * keep one column.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  button: { minWidth: 112 },
});
