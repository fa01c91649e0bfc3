/*
 * Shows one team member taken from the route params: a profile, a bonus card and a list of sales
 * that can be narrowed to a period. The member and any bonus passed along are read once, when the
 * page is built; without that bonus the page asks the server after mounting. The period button
 * measures itself to place the menu, and a choice there either sets the period at once or goes
 * through the sheet for special days. The resulting state reaches the sales list through its
 * `query` and `load`.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { moneyText, sumOf } from '@/app/tools/money';
import { asRecord, asText } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { getStartAndEndTime } from '@/income/periods';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { SelectButton } from '@/ui/forms/ChoiceButton';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Styles } from '@/ui/Styles';
import type { LowerUserInfo } from '../records';
import { TeamApi } from '../TeamApi';
import { asMember } from './asMember';
import { bonusOf, type ContributionBonus } from './contributionBonus';
import { countText } from './countText';
import { MemberCard } from './MemberCard';
import { MemberProfile } from './MemberProfile';
import { MemberSalesList } from './MemberSalesList';
import { EVER, PeriodMenu, SPECIAL, salesPeriods } from './PeriodMenu';
import { showMemberMenu } from './removeMember';
import { type Days, SpecialPeriod } from './SpecialPeriod';

type State = {
  bonus?: ContributionBonus;
  /** Whether there was no answer about it. */
  failed: boolean;
  /** That of the sales: a place in `salesPeriods`. */
  period: number;
  /** The days picked last. */
  days?: Days;
  /** Where the choice of a period lies while it is open. */
  menuTop?: number;
};

/** A member of the user's team, or a member's member: who it is, what they bring, and what they sell. */
export class MemberPage extends Component<PageProps<'MemberPage'>, State> {
  /**
   * `asMember` gives undefined when the params hold no usable `userId`. The page then draws
   * `EmptyState`, has no menu and loads no bonus on mounting.
   */
  private member = asMember(this.props.route.params?.item);
  /** What the page was opened with. Of a member's member the server tells it in lists alone. */
  private knownBonus = asRecord(this.props.route.params?.bonusData);
  /**
   * Class fields are set from top to bottom, so `knownBonus` must stay above this line.
   */
  state: State = { bonus: this.knownBonus, failed: false, period: EVER };
  private periodButton = createRef<View>();
  private stopListening?: () => void;

  /**
   * A bonus that came with the route is kept and not asked for. The listener loads again only
   * while `failed` is set, so it doesn't repeat a load that succeeded.
   */
  componentDidMount() {
    if (this.member && !this.knownBonus) this._loadBonus();
    this.stopListening = whenElsewhere(() => this.state.failed && this._loadBonus());
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { member } = this;
    // `menuTop` also tells whether the menu is open; it is compared with undefined because 0 would
    // be a valid place. `days` outlives a change of period, so picking days and then all time
    // makes the query `[4,{"start":…,"end":…}]`.
    const { period, days, menuTop } = this.state;
    return (
      <>
        <View style={Styles.container} collapsable={false} aria-hidden={menuTop !== undefined}>
          <NavBar title={asText(member?.userName) ?? ''} hideBottomLine renderRight={this._renderMenu()} />
          {member ? (
            <MemberSalesList
              header={this._renderHeader(member)}
              periodButton={
                <View ref={this.periodButton}>
                  <SelectButton name={I18n.t(salesPeriods[period] ?? 'all')} onPress={this._openPeriods} />
                </View>
              }
              query={JSON.stringify([period, days])}
              isEver={period === EVER}
              load={(query) =>
                TeamApi.listMemberSales({
                  ...query,
                  ...getStartAndEndTime(period, days?.start, days?.end),
                  userId: member.userId,
                })
              }
              onRefresh={this.knownBonus ? undefined : this._loadBonus}
            />
          ) : (
            <EmptyState />
          )}
        </View>
        {menuTop !== undefined && (
          <PeriodMenu
            top={menuTop}
            chosen={period}
            onChoose={this._choosePeriod}
            onClose={() => this.setState({ menuTop: undefined })}
          />
        )}
      </>
    );
  }

  _renderMenu() {
    const { member } = this;
    const { showQuitTeam, parentPage } = this.props.route.params ?? {};
    // Only the boolean true brings up the menu; a text such as "true" in the params doesn't.
    if (!member || showQuitTeam !== true) return null;
    // Any other parent leaves `home` undefined, and the removal then skips its `returnTo`.
    const home = parentPage === 'TollanHomePage' || parentPage === 'DervanHomePage' ? parentPage : undefined;
    const listMembers = home === 'DervanHomePage' ? TeamApi.listTollans : TeamApi.listMembers;
    return (
      <UIButtonWithImage
        source={require('@/res/my/team/more.png')}
        label={I18n.t('team.removeMember')}
        btnStyle={styles.menu}
        onPress={() => showMemberMenu(member, this.props, { listMembers, home })}
      />
    );
  }

  _renderHeader(member: LowerUserInfo) {
    const { bonus, failed } = this.state;
    // Without a bonus the value stays undefined. The empty record that `_loadBonus` may set is
    // truthy, so its missing parts do go through `moneyText`.
    const amount = (name: TextKey, part: keyof ContributionBonus) => ({
      name: I18n.t(name),
      value: bonus && moneyText(bonus[part]),
    });
    const bySales = [amount('team.bonusAffiliateEst', 'goodTotalSum'), amount('team.successAffiliate', 'goodActSum')];
    const byCampaigns = [amount('team.bonusTaskEst', 'taskTotalSum'), amount('team.successBonusTask', 'taskActSum')];
    const videos = [
      { name: I18n.t('team.videoThirty'), value: countText(member.salesVideos) },
      { name: I18n.t('team.videoShowAverage'), value: countText(member.avgSalesVideoViews) },
    ];
    // The campaign amounts join the card when the estimated sum is above 0; the completed sum has
    // no say in it. Trying again is offered only with no bonus to show, so a failed refresh leaves
    // the old amounts standing.
    return (
      <View style={styles.cards}>
        <MemberProfile member={member} hideContact={this.props.route.params?.showWhatsApp === false} />
        <MemberCard
          title={I18n.t('team.contributionBonus')}
          counts={sumOf(bonus?.taskTotalSum) > 0 ? [bySales, byCampaigns] : [bySales]}
          onTryAgain={failed && !bonus ? this._loadBonus : undefined}
        />
        <MemberCard title={I18n.t('team.productVideo')} counts={[videos]} />
      </View>
    );
  }

  /**
   * Clearing `failed` first takes the retry away while the request runs. An answer without a
   * member becomes an empty record, which counts as loaded, whereas a failure leaves `bonus` as it
   * was.
   */
  _loadBonus = async () => {
    const { userId: lowerUserId = 0 } = this.member ?? {};
    this.setState({ failed: false });
    try {
      const member = await TeamApi.getMember({ lowerUserId });
      this.setState({ bonus: member ? bonusOf(member, 'own') : {} });
    } catch (failure) {
      failureOf(failure);
      this.setState({ failed: true });
    }
  };

  /** Below its button, wherever the user has scrolled that to. */
  _openPeriods = () =>
    this.periodButton.current?.measureInWindow((_left, top, _width, height) =>
      this.setState({ menuTop: top + height }),
    );

  /**
   * The special period isn't set here: `period` changes once days are confirmed, so leaving the
   * sheet without confirming keeps the former choice.
   */
  _choosePeriod = (period: number) => {
    this.setState({ menuTop: undefined });
    if (period !== SPECIAL) this.setState({ period });
    else PageOverlay.show(<SpecialPeriod days={this.state.days} onConfirm={this._chooseDays} />);
  };

  /**
   * Both are set in one update, so the list's query doesn't pass through a special period with old
   * days.
   */
  _chooseDays = (days: Days) => this.setState({ period: SPECIAL, days });
}

const styles = StyleSheet.create({
  menu: { padding: 10 },
  cards: { paddingBottom: 8 },
});
