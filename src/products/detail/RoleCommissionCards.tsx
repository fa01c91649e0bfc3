import { observer } from 'mobx-react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { BrokerageRate, GoodsInfo } from '../records';
import { roleCommission } from '../roleCommission';

type CardsProps = { product: GoodsInfo; brokerageRate?: BrokerageRate | null };

/** The commission on this product that only a Marbel, or a member of a Marbel's team, gets. Some are both. */
export const RoleCommissionCards = observer(function RoleCommissionCards({ product, brokerageRate }: CardsProps) {
  const { bossStatus, bossLowerStatus, currentPct = 0 } = UserModel.userInfo;
  const commission = { ...roleCommission(product, brokerageRate?.brokerageRatePct), endTime: brokerageRate?.endTime };
  if (commission.rate <= 0) return null;
  return (
    <>
      {bossStatus && <RoleCommissionCard isBoss {...commission} />}
      {bossLowerStatus && currentPct > 0 && <RoleCommissionCard {...commission} />}
    </>
  );
});

type Props = { isBoss?: boolean; rate: number; amount: number; endTime?: string };

function RoleCommissionCard({ isBoss, rate, amount, endTime }: Props) {
  const { title, label, background, backgroundWithEnd } = isBoss ? looks.marbel : looks.tollanPro;
  const open = () => NavigationService.navigate('MarbelIntroductionPage', isBoss ? { isBoss } : undefined);
  return (
    <UIButton onPress={open}>
      <ImageBackground source={endTime ? backgroundWithEnd : background} resizeMode="stretch" style={styles.card}>
        <View style={styles.title}>
          <Text style={styles.titleText}>{I18n.t(title)}</Text>
          <Image source={require('@/res/income/help_b.png')} style={styles.help} />
        </View>
        <Text style={styles.amount}>
          {moneyText(amount)}+<Text style={styles.small}>/{I18n.t('goods.pcs')}</Text>
        </Text>
        <Text style={styles.small}>
          {I18n.t(label)}: {rate}%
        </Text>
        {endTime && (
          <View style={styles.end}>
            <Text style={styles.endText}>{I18n.t('marbel.endOf')}</Text>
            <Text style={styles.endText}>{formatDate(endTime, 'DD MMM YYYY')}</Text>
          </View>
        )}
      </ImageBackground>
    </UIButton>
  );
}

type Look = { title: TextKey; label: TextKey; background: number; backgroundWithEnd: number };

const looks: Record<'marbel' | 'tollanPro', Look> = {
  marbel: {
    title: 'marbel.bringGoods',
    label: 'marbel.marbelCommissionRate',
    background: require('@/res/good/noTimeVip.png'),
    backgroundWithEnd: require('@/res/good/haveTimeVip.png'),
  },
  tollanPro: {
    title: 'marbel.tollan',
    label: 'marbel.affiliateCommissionRate',
    background: require('@/res/good/tollan.png'),
    backgroundWithEnd: require('@/res/good/tollan_time.png'),
  },
};

const styles = StyleSheet.create({
  card: { justifyContent: 'center', gap: 8, height: 100, marginTop: 12, paddingLeft: 12 },
  title: { ...Styles.row, gap: 4 },
  titleText: { fontWeight: '600' },
  help: { width: 14, height: 14 },
  amount: { ...Styles.size_18, fontWeight: '700' },
  small: { ...Styles.size_12, fontWeight: '400' },
  end: { ...Styles.center, position: 'absolute', left: '66%', right: '2.5%', bottom: 8, height: 36 },
  endText: { ...Styles.size_10 },
});
