/*
 * Keeps the state of one member's page and hands it to the cards and the sales list. The record
 * from the route is shown at once, and the complete one is laid over it when `_load` gets an
 * answer. The share is kept apart from both records: it starts from the route's record and then
 * changes only through `_setShare`, after a save or a `sharesChanged` event. `whose` selects both
 * the figures and the sales, while `period` selects the sales alone.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { asNumber, asText } from '@/app/tools/untrusted';
import { getTeamPeriods, Period } from '@/income/periods';
import { asMember } from '@/team/member/asMember';
import { MemberProfile } from '@/team/member/MemberProfile';
import { MemberSalesList } from '@/team/member/MemberSalesList';
import { showMemberMenu } from '@/team/member/removeMember';
import type { LowerUserInfo } from '@/team/records';
import { TeamRuleButton } from '@/team/rules/TeamRuleButton';
import { TeamApi } from '@/team/TeamApi';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { ChoiceButton } from '@/ui/forms/ChoiceButton';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { Styles } from '@/ui/Styles';
import { MarbelApi } from '../MarbelApi';
import { askForShare } from '../shares/ShareSheet';
import { baseShare, findShare, saveShare } from '../shares/saveShare';
import { MemberFigures } from './MemberFigures';
import { MemberVideos } from './MemberVideos';
import { Whose } from './memberFigure';
import { TollanProCard } from './TollanProCard';

/** The page explains this role: the Marbel decides here whether the member gets it. */
const WHAT_MEMBERS_BECOME = 'Tollan Pro';

type State = {
  /** With every figure, once there was an answer. */
  complete?: LowerUserInfo;
  /** Whether there was none. */
  failed: boolean;
  /** The member's share of the Marbel's commission, in percent. */
  share: number;
  /**
   * Can differ from `Whose.all` only while the share is above 0; `_setShare` sees to that.
   */
  whose: Whose;
  /** That of the sales. */
  period: Period;
};

/** A member of a Marbel's team: who it is, which share they get, what they bring, and what they sell. */
export class MarbelMemberPage extends Component<PageProps<'MarbelMemberPage'>, State> {
  /**
   * Has to stand before `state`, whose initializer reads it. It is read once, so later route
   * parameters don't change whom the page is about.
   */
  private known = asMember(this.props.route.params?.item);
  state: State = {
    failed: false,
    share: asNumber(this.known?.distributionPct) ?? 0,
    whose: Whose.all,
    period: Period.all,
  };
  /**
   * Wrapped once for each page rather than at each call, since a fresh wrapper would know nothing
   * of the calls before it.
   */
  private getMember = onlyLatest(TeamApi.getMember);
  private findShare = onlyLatest(findShare);
  private sheet = new Overlay();
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    // Without a member there is no id to ask for. `stopListening` then stays empty, and unmounting
    // has nothing to stop.
    if (!this.known) return;
    this._load();
    // Each entry is a function that ends one subscription. Unmounting calls them all, so a further
    // subscription belongs in this array.
    this.stopListening = [
      // The share may change on a page that lies over this one.
      AppEventBus.register('sharesChanged', this._loadShare).remove,
      whenElsewhere(() => this.state.failed && this._load()),
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { known } = this;
    // Both are joined in the list's `query`, so that a change of either gives a different text,
    // and both go into the request that `load` makes.
    const { whose, period } = this.state;
    return (
      <View style={Styles.container}>
        <NavBar title={asText(known?.userName) ?? ''} hideBottomLine renderRight={this._renderButtons()} />
        {known ? (
          <MemberSalesList
            header={this._renderHeader(known)}
            periodButton={
              <ChoiceButton
                title={I18n.t('team.selectPeriod')}
                choices={getTeamPeriods()}
                chosen={period}
                onChoose={(period) => this.setState({ period })}
              />
            }
            query={`${whose} ${period}`}
            isEver={whose === Whose.all && period === Period.all}
            load={(query) =>
              MarbelApi.listMemberSales({ ...query, lowerUserId: known.userId, objectType: whose, filterType: period })
            }
            onRefresh={this._load}
          />
        ) : (
          <EmptyState />
        )}
        <OverlayHost overlay={this.sheet} />
      </View>
    );
  }

  /**
   * The menu needs a known member and a `showQuitTeam` of exactly `true`; a value such as 1 or
   * 'true' doesn't bring it up.
   */
  _renderButtons() {
    const { known } = this;
    const { listMembers } = MarbelApi;
    return (
      <View style={styles.buttons}>
        {known && this.props.route.params?.showQuitTeam === true && (
          <UIButtonWithImage
            source={require('@/res/my/team/more.png')}
            label={I18n.t('team.removeMember')}
            btnStyle={styles.menu}
            onPress={() => showMemberMenu(known, this.props, { listMembers, home: 'MarbelHomePage' })}
          />
        )}
        <TeamRuleButton role={WHAT_MEMBERS_BECOME} />
      </View>
    );
  }

  _renderHeader(known: LowerUserInfo) {
    const { complete, share, whose } = this.state;
    // A failed refresh doesn't count while an earlier answer is there: its figures stay, and no
    // retry is offered in their place.
    const failed = this.state.failed && !complete;
    // Until the answer comes, spreading undefined adds nothing and the route's record shows alone.
    // Afterwards the complete record wins wherever both have a field.
    const member = { ...known, ...complete };
    const isTollanPro = share > 0;
    return (
      <View style={styles.cards}>
        <MemberProfile
          member={member}
          isTollanPro={isTollanPro}
          hideContact={this.props.route.params?.showWhatsApp === false}
        />
        {!failed && <MemberVideos member={complete} />}
        <TollanProCard member={member} share={share} onSwitch={this._switch} onChangeShare={this._changeShare} />
        <MemberFigures
          member={complete}
          whose={whose}
          onChoose={isTollanPro ? (whose) => this.setState({ whose }) : undefined}
          onTryAgain={failed ? this._load : undefined}
        />
      </View>
    );
  }

  _load = async () => {
    // Only the failure is cleared. `complete` stays, so a refresh doesn't empty the cards while it
    // runs.
    this.setState({ failed: false });
    try {
      // A null answer becomes undefined, since `complete` is optional and not nullable. The 0 only
      // satisfies the types: `_load` is reached only where a member is known.
      const complete = (await this.getMember({ lowerUserId: this.known?.userId ?? 0 })) ?? undefined;
      this.setState({ complete });
    } catch (failure) {
      failureOf(failure);
      this.setState({ failed: true });
    }
  };

  /** The complete record isn't sure to tell it. */
  _loadShare = async () => {
    // Gives undefined both when no member is known and when the request fails, and the share shown
    // then stays as it is.
    const share = this.known && (await this.findShare(this.known).catch((failure) => void failureOf(failure)));
    // Compared with undefined because 0 is a real answer: it says that the member is no longer a
    // Tollan Pro.
    if (share !== undefined) this._setShare(share);
  };

  _switch = () => {
    // With a share of 5 this asks first, and confirming saves 0. With a share of 0 and a base of 3
    // it saves 3 straight away. With both at 0 there is nothing to give yet, so it offers the way
    // to the page where the base is set.
    if (this.state.share > 0)
      showAlert({
        title: I18n.t('marbel.confirmCancelShareHead'),
        text: I18n.t('marbel.cancelShareHeadDesc'),
        buttons: [{ title: I18n.t('marbel.back') }, { title: I18n.t('confirm'), onPress: () => this._saveShare(0) }],
      });
    else if (baseShare() > 0) this._saveShare(baseShare());
    else
      showAlert({
        text: I18n.t('marbel.frontSetRate'),
        buttons: [
          { title: I18n.t('cancel') },
          { title: I18n.t('marbel.goSetting'), onPress: () => NavigationService.navigate('SharesPage') },
        ],
      });
  };

  _changeShare = () =>
    askForShare(this.sheet, {
      member: this.known,
      share: this.state.share,
      base: baseShare(),
      explanation: I18n.t('marbel.setRateDesc'),
      onConfirm: this._saveShare,
    });

  /**
   * The share may come as a number or as text. It is sent as it came and turned into a number for
   * the state, so '5' becomes 5. The state changes only after a successful save, so a failed one
   * leaves the switch and the rate as they were; the result also goes back to the sheet that
   * asked.
   */
  _saveShare = async (share: number | string) => {
    const isSaved = !!this.known && (await saveShare(this.props.navigation, this.known, share));
    if (isSaved) this._setShare(Number(share));
    return isSaved;
  };

  _setShare(share: number) {
    // The choice of whose figures to see vanishes at a share of 0. Someone looking at
    // `Whose.lower` would be stuck there, so it goes back to all. The updater form reads `whose`
    // as it is when the change is applied.
    this.setState(({ whose }) => ({ share, whose: share > 0 ? whose : Whose.all }));
  }
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  menu: { padding: 10 },
  cards: { paddingBottom: 8 },
});
