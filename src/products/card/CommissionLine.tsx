/*
 * Draws the commission line of a product, in one of two looks that depend on whether the user's
 * level brings a cashback. As an `observer`, it is drawn again when the observable values it reads
 * change.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { showLevelBrokerage } from '@/app/tools/levels';
import { moneyText, sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { productEarnAmount } from '../productEarnAmount';
import type { GoodsInfo } from '../records';
import { plusSign } from './productTexts';

/** What the user earns with a piece. Without a cashback for their level it is TikTok's commission alone. */
export const CommissionLine = observer(function CommissionLine({ product }: { product: GoodsInfo }) {
  // During `reviewing` the whole line is left out, not just the amount.
  if (AppModel.reviewing) return null;
  // This one flag picks the icon, the label's colour and the style of the amount, so the three
  // can't disagree. The amount itself comes from `productEarnAmount` in both cases.
  const hasCashback = sumOf(showLevelBrokerage(product)) > 0;
  return (
    <View style={styles.line}>
      <Image source={hasCashback ? require('@/res/home/white_cashback.png') : require('@/res/home/white_tiktok.png')} />
      <Text style={[styles.label, hasCashback && styles.white]} numberOfLines={1}>
        {I18n.t('home.component.commission')}
      </Text>
      <Text style={hasCashback ? styles.sum : styles.amount}>
        {moneyText(productEarnAmount(product))}
        {plusSign(product)}
      </Text>
    </View>
  );
});

/**
 * The label alone may shrink: a long translation is cut to one line, and the amount beside it
 * stays whole.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, gap: 4, height: 20, marginTop: 4, marginHorizontal: 8 },
  label: { ...Styles.size_10, flexShrink: 1, color: Colors.gray_999 },
  amount: { ...Styles.size_10, color: Colors.gray_999 },
  white: { color: Colors.white },
  sum: { ...Styles.size_14, fontWeight: '600', color: Colors.red_FF5263 },
});
