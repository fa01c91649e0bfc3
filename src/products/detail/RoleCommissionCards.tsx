/*
 * Works out the extra commission on a product and shows it on up to two cards, one for each role
 * the user has. The rate and amount come from roleCommission, the end date from the exclusive
 * rate, and both cards get the same figures. They differ in texts, badge and colours, which come
 * from the looks table, and in what they hand to the introduction page. As an observer, the outer
 * component renders again when MobX state that it read changes.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { sharesWithMarbel } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { BrokerageRate, GoodsInfo } from '../records';
import { roleCommission } from '../roleCommission';

/**
 * The rate may be missing, because it loads after the product and isn't asked for without a login.
 */
type CardsProps = { product: GoodsInfo; brokerageRate?: BrokerageRate | null };

/** The commission on this product that only a Marbel, or a member of a Marbel's team, gets. Some are both. */
export const RoleCommissionCards = observer(function RoleCommissionCards({ product, brokerageRate }: CardsProps) {
  // The exclusive percentage goes into the calculation when there is one. Otherwise roleCommission
  // gets undefined in its place and the cards carry no end date.
  const commission = { ...roleCommission(product, brokerageRate?.brokerageRatePct), endTime: brokerageRate?.endTime };
  // A rate of zero or less hides both cards, whatever the user's roles are.
  if (commission.rate <= 0) return null;
  // The double negation matters: a status of 0 would otherwise be rendered as a bare number
  // outside a Text, which React Native refuses. A user with both roles sees two cards, the Marbel
  // one first.
  return (
    <>
      {!!UserModel.userInfo.bossStatus && <RoleCommissionCard isBoss {...commission} />}
      {sharesWithMarbel() && <RoleCommissionCard {...commission} />}
    </>
  );
});

/**
 * Without isBoss it is the card for a team member. Without endTime the date is left out and the
 * badge stands alone.
 */
type Props = { isBoss?: boolean; rate: number; amount: number; endTime?: string };

function RoleCommissionCard({ isBoss, rate, amount, endTime }: Props) {
  // The title and label are translation keys here and become text only when rendered.
  const { title, label, badge, ground } = isBoss ? looks.marbel : looks.tollanPro;
  // Only the Marbel card passes a parameter. The other opens the page with none.
  const open = () => NavigationService.navigate('MarbelIntroductionPage', isBoss ? { isBoss } : undefined);
  return (
    <UIButton style={[styles.card, ground]} onPress={open}>
      <View style={styles.texts}>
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
      </View>
      <View style={styles.side}>
        <Image source={badge} />
        {!!endTime && (
          <Text style={styles.end}>
            {I18n.t('marbel.endOf')}
            {'\n'}
            {formatDate(endTime, 'DD MMM YYYY')}
          </Text>
        )}
      </View>
    </UIButton>
  );
}

/**
 * The badge is a number because that is what require gives for a picture in React Native.
 */
type Look = { title: TextKey; label: TextKey; badge: number; ground: ViewStyle };

/**
 * Built once on import, so it holds translation keys rather than translated texts, which would
 * keep the language of that moment.
 */
const looks: Record<'marbel' | 'tollanPro', Look> = {
  marbel: {
    title: 'marbel.bringGoods',
    label: 'marbel.marbelCommissionRate',
    badge: require('@/res/good/exclusive_marbel.png'),
    ground: gradient('linear-gradient(110deg, #FFF6E0, #FFCF70)'),
  },
  tollanPro: {
    title: 'marbel.tollan',
    label: 'marbel.affiliateCommissionRate',
    badge: require('@/res/good/exclusive_tollan.png'),
    ground: gradient('linear-gradient(110deg, #FFE7EC, #FFD98F)'),
  },
};

const styles = StyleSheet.create({
  card: { ...Styles.row, gap: 12, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 10 },
  texts: { flex: 1, gap: 8 },
  title: { ...Styles.row, gap: 4 },
  titleText: { fontWeight: '600' },
  help: { width: 14, height: 14 },
  amount: { ...Styles.size_18, fontWeight: '700' },
  small: { ...Styles.size_12, fontWeight: '400' },
  side: { alignItems: 'center', gap: 4 },
  end: {
    ...Styles.size_10,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
  },
});
