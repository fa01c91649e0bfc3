/*
 * Turns a member's record into cards of named figures: bonuses, with campaigns when there are any,
 * and orders. Each figure is summed by `memberFigure` for the chosen `whose`, then written as
 * money or as a count. `onTryAgain` doubles as the sign of a failure: when it is given, the order
 * card is left out and only the first card offers the retry.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { amountText, moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { MemberCard } from '@/team/member/MemberCard';
import type { LowerUserInfo } from '@/team/records';
import { ChoiceButton } from '@/ui/forms/ChoiceButton';
import { type MemberFigure, memberFigure, Whose } from './memberFigure';

type Props = {
  /** Missing while the figures are on their way. */
  member?: LowerUserInfo;
  whose: Whose;
  /** Only a Tollan Pro's figures are told apart from those of their members. */
  onChoose?: (whose: Whose) => void;
  /** After a failure. */
  onTryAgain?: () => void;
};

/** What a member brings the Marbel. */
export function MemberFigures({ member, whose, onChoose, onTryAgain }: Props) {
  // Without a member the value stays undefined, which keeps a figure that hasn't arrived apart
  // from one that is 0.
  const count = (name: TextKey, figure: MemberFigure, show: (sum: number) => string) => ({
    name: I18n.t(name),
    value: member && show(memberFigure(member, figure, whose)),
  });
  const bySales = [
    count('marbel.estAffiliateBouns', 'affiliateEstimated', moneyText),
    count('marbel.successAffiliateBouns', 'affiliateCompleted', moneyText),
  ];
  const byCampaigns = [
    count('marbel.estCampaign', 'campaignEstimated', moneyText),
    count('marbel.successCampaign', 'campaignCompleted', moneyText),
  ];
  // Decided by the estimated amount alone, and for the chosen `whose`: with 0 of their own and 200
  // from their members, the campaigns show for all and for lower, but not for own.
  const hasCampaigns = member && memberFigure(member, 'campaignEstimated', whose) > 0;
  const orders = [
    count('marbel.estGmv', 'sales', moneyText),
    count('marbel.sales', 'pieces', asCount),
    count('marbel.productNum', 'products', asCount),
  ];
  // Without `onChoose` there is no choice to draw, and `whose` is then simply what the parent
  // passes.
  return (
    <>
      {onChoose && (
        <View style={styles.choice}>
          <ChoiceButton
            white
            title={I18n.t('team.selectPeriod')}
            choices={[
              { key: Whose.all, name: I18n.t('all') },
              { key: Whose.own, name: I18n.t('marbel.head') },
              { key: Whose.lower, name: I18n.t('marbel.student') },
            ]}
            chosen={whose}
            onChoose={onChoose}
          />
        </View>
      )}
      <MemberCard
        title={I18n.t('marbel.bounsContribution')}
        counts={hasCampaigns ? [bySales, byCampaigns] : [bySales]}
        onTryAgain={onTryAgain}
      />
      {!onTryAgain && <MemberCard title={I18n.t('marbel.orderData')} counts={[orders]} />}
    </>
  );
}

const asCount = (count: number) => amountText(count, true);

const styles = StyleSheet.create({
  choice: { alignItems: 'flex-end', marginTop: 12, marginHorizontal: 12 },
});
