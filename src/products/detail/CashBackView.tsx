/*
 * Shows what a product earns per piece: the total from productEarnAmount on top, and below it the
 * TikTok commission beside the cashback. Whether there is a cashback decides the right half, which
 * is otherwise filled by a picture. The amounts go through one formatter, so that each gets its
 * plus sign by the same rule. As an observer the card follows the review flag, the login and the
 * user's grade.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { LEVEL_MAX, showLevelBrokerage, showLevelRate } from '@/app/tools/levels';
import { moneyText, sumOf } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { GoodsCommissionTag } from '../card/GoodsCommissionTag';
import { plusSign } from '../card/productTexts';
import { productEarnAmount } from '../productEarnAmount';
import type { GoodsInfo } from '../records';
import { showCashbackRules } from './showCashbackRules';

/**
 * The record may be the incomplete one that a card knew, so cashbackStatus and the rates can be
 * missing at first.
 */
type Props = {
  /**
   * Its price range also decides the plus sign: with prices from 10000 to 15000 each amount ends
   * in "+", with 10000 for both none does.
   */
  data: GoodsInfo;
  /** While it loads, the amounts alone tell whether there is a cashback. */
  loading: boolean;
};

/** What one piece earns: TikTok's commission, our cashback for the user's level, and what the top level would get. */
export const CashBackView = observer(function CashBackView({ data, loading }: Props) {
  // This comes first, so neither the commission nor the cashback is worked out or drawn while the
  // flag is set.
  if (AppModel.reviewing) return null;
  const { creatorBrokerage, creatorRatePct, gradeThreeBrokerage } = data;
  // A status that is present wins, even false. If it is missing, a top-level amount of 3000 counts
  // as a cashback while loading, but no longer once loading has ended. This keeps the right half
  // from changing its shape when the full record arrives.
  const hasCashback = data.cashbackStatus ?? (loading && sumOf(gradeThreeBrokerage) > 0);
  // Guests and users at the top level get no offer to rise. The grade is turned into a number
  // because the comparison is strict: "3" would never equal 3.
  const canRise = hasCashback && UserModel.isLogin && Number(UserModel.userInfo.grade) !== LEVEL_MAX;
  // The plus sign depends on the product's prices and not on the amount passed in, so one call of
  // this function treats every part alike.
  const amountText = (amount: GoodsInfo['creatorBrokerage']) => moneyText(amount) + plusSign(data);
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <View style={styles.total}>
          <GoodsCommissionTag viewStyle={styles.tag} />
          <Text style={styles.label}>
            {I18n.t('goods.dapatkan')} <Text style={styles.amount}>{amountText(productEarnAmount(data))}</Text>/
            {I18n.t('goods.pcs')}
          </Text>
        </View>
        <Image source={require('@/res/good/earn_coin.png')} />
      </View>
      <View style={styles.parts}>
        <View collapsable={false} style={[styles.part, styles.tiktok]}>
          <View style={styles.source}>
            <Image source={require('@/res/good/tiktok.png')} />
            <Text style={styles.label}>{I18n.t('goods.tiktokCommission')}</Text>
          </View>
          <Text style={styles.sum}>{amountText(creatorBrokerage)}</Text>
          <Text style={styles.rate}>{rateText(I18n.t('goods.commissionRate'), creatorRatePct)}</Text>
        </View>
        {hasCashback ? (
          <View collapsable={false} style={[styles.part, styles.cashback]}>
            <UIButton style={[styles.source, styles.rules]} onPress={showCashbackRules}>
              <Image source={require('@/res/good/vantaro.png')} />
              <Text style={styles.label}>{I18n.t('goods.vantaroCashback')}</Text>
              <Image source={require('@/res/income/help_b.png')} style={styles.info} />
            </UIButton>
            <Text style={styles.sum}>{amountText(showLevelBrokerage(data))}</Text>
            <Text style={styles.rate}>{rateText(I18n.t('goods.cashbackRate'), showLevelRate(data))}</Text>
            {canRise && (
              <UIButton style={styles.rise} onPress={() => NavigationService.navigate('LevelPage')}>
                <Text style={styles.riseText}>
                  {I18n.t('goods.upgradeTo')} {amountText(gradeThreeBrokerage)}
                </Text>
                <Image source={require('@/res/good/info_level.png')} />
              </UIButton>
            )}
          </View>
        ) : (
          <Image source={require('@/res/good/earn_phone.png')} />
        )}
      </View>
    </View>
  );
});

/** Cards don't know the rates. */
const rateText = (label: string, rate?: number) => (rate === undefined ? '' : `${label}: ${rate}%`);

/**
 * The rules and rise buttons pair a vertical padding with an equal negative margin, 14 and 15,
 * which enlarges the touch area and leaves the layout as it was. Change both values of a pair
 * together. The rate keeps a height of 14 even when its text is empty, so the card doesn't grow as
 * the rates arrive.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 8, borderRadius: 10, ...gradient('linear-gradient(135deg, #FFF3F5, #FFDDE5)') },
  title: { ...Styles.between, gap: 4 },
  total: { ...Styles.row, flex: 1, flexWrap: 'wrap', columnGap: 8, rowGap: 4, paddingLeft: 4 },
  tag: { alignSelf: 'center', marginBottom: 0 },
  label: { ...Styles.size_12, flexShrink: 1 },
  amount: { ...Styles.size_16, fontWeight: '700', color: Colors.red_FA0C43 },
  parts: { ...Styles.between, alignItems: 'stretch', gap: 8 },
  part: { gap: 6, paddingVertical: 8 },
  tiktok: { flex: 2, paddingLeft: 4 },
  cashback: { flex: 3, paddingHorizontal: 10, borderRadius: 10, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  source: { ...Styles.row, gap: 4 },
  rules: { marginVertical: -14, paddingVertical: 14 },
  info: { width: 12, height: 12 },
  sum: { ...Styles.size_16, fontWeight: '600' },
  rate: { ...Styles.size_10, minHeight: 14, color: Colors.gray_666 },
  rise: { ...Styles.row, gap: 2, marginVertical: -15, paddingVertical: 15 },
  riseText: { ...Styles.size_10, flexShrink: 1, color: Colors.red_FA0C43 },
});
