import { observer } from 'mobx-react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { LEVEL_MAX, showLevelBrokerage, showLevelRate } from '@/app/tools/levels';
import { moneyText } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { GoodsCommissionTag } from '../card/GoodsCommissionTag';
import { plusSign } from '../card/productTexts';
import { productEarnAmount } from '../productEarnAmount';
import type { GoodsInfo } from '../records';
import { showCashbackRules } from './showCashbackRules';

/** What one piece earns: TikTok's commission, our cashback for the user's level, and what the top level would get. */
export const CashBackView = observer(function CashBackView({ data }: { data: Partial<GoodsInfo> }) {
  if (AppModel.reviewing) return null;
  const { cashbackStatus, creatorBrokerage, creatorRatePct = '', gradeThreeBrokerage } = data;
  const canRise = cashbackStatus && UserModel.isLogin && UserModel.userInfo.grade !== LEVEL_MAX;
  const plus = plusSign(data);
  return (
    <ImageBackground
      source={cashbackStatus ? (canRise ? backgrounds.canRise : backgrounds.cashback) : backgrounds.tiktokOnly}
      resizeMode="stretch"
      style={[styles.card, canRise && styles.higher]}
    >
      <View style={styles.title}>
        <GoodsCommissionTag viewStyle={styles.tag} />
        <Text style={styles.total}>
          {I18n.t('goods.dapatkan')}{' '}
          <Text style={styles.amount}>
            {moneyText(productEarnAmount(data))}
            {plus}
          </Text>
          /{I18n.t('goods.pcs')}
        </Text>
      </View>
      <View style={styles.columns}>
        <View style={[styles.column, styles.tiktok]}>
          <View style={styles.source}>
            <Image source={require('@/res/good/tiktok.png')} />
            <Text style={styles.label}>{I18n.t('goods.tiktokCommission')}</Text>
          </View>
          <Text style={styles.part}>
            {moneyText(creatorBrokerage)}
            {plus}
          </Text>
          <Text style={styles.rate}>
            {I18n.t('goods.commissionRate')}: {creatorRatePct}%
          </Text>
        </View>
        {cashbackStatus && (
          <View style={styles.column}>
            <UIButton style={styles.source} onPress={showCashbackRules}>
              <Image source={require('@/res/good/vantaro.png')} />
              <Text style={styles.label}>{I18n.t('goods.vantaroCashback')}</Text>
              <Image source={require('@/res/income/help_b.png')} style={styles.info} />
            </UIButton>
            <Text style={styles.part}>
              {moneyText(showLevelBrokerage(data))}
              {plus}
            </Text>
            <Text style={styles.rate}>
              {I18n.t('goods.cashbackRate')}: {showLevelRate(data)}%
            </Text>
            {canRise && (
              <UIButton style={styles.rise} onPress={() => NavigationService.navigate('Level')}>
                <Text style={styles.riseText}>
                  {I18n.t('goods.upgradeTo')} {moneyText(gradeThreeBrokerage)}
                  {plus}
                </Text>
                <Image source={require('@/res/good/info_level.png')} />
              </UIButton>
            )}
          </View>
        )}
      </View>
    </ImageBackground>
  );
});

const backgrounds = {
  tiktokOnly: require('@/res/good/only_tikok_bg.png'),
  cashback: require('@/res/good/cashback_bg.png'),
  canRise: require('@/res/good/cashback_more_bg.png'),
};

const styles = StyleSheet.create({
  card: { height: 127 },
  higher: { height: 145 },
  title: { ...Styles.row, gap: 8, height: 40, paddingHorizontal: 12 },
  tag: { alignSelf: 'center', marginBottom: 0 },
  total: { ...Styles.size_12, flexShrink: 1 },
  amount: { ...Styles.size_16, fontWeight: '700', color: Colors.red_FA0C43 },
  columns: { flexDirection: 'row', marginTop: 9 },
  column: { gap: 6 },
  tiktok: { width: '44.5%', paddingLeft: 12 }, // as far as the background leaves room for it
  source: { ...Styles.row, gap: 4 },
  label: { ...Styles.size_12 },
  info: { width: 12, height: 12 },
  part: { ...Styles.size_16, fontWeight: '600' },
  rate: { ...Styles.size_10, color: Colors.gray_666 },
  rise: { ...Styles.row, gap: 2 },
  riseText: { ...Styles.size_10, color: Colors.red_FA0C43 },
});
