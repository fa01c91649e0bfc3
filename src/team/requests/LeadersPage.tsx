/*
 * Shows a paged list of leaders and carries a request to join one of them from the press on a card
 * to the server's answer. The list loads through `_load`, which first checks whether the user may
 * join at all. A press goes to `_join`, which picks between a message, a renewal and a
 * confirmation, and only the confirmation leads on to `_ask`. `isBlocked` ties these together:
 * refusals set it, the cards and `_join` read it, and the next leaders to arrive clear it.
 */
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import type { Page, PageProps } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import type { PageQuery } from '@/app/requests/Pager';
import { submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { hasLeader, showFillInviteCode } from '@/app/session/role';
import { fillIn } from '@/app/tools/texts';
import { asText } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { FillInviteCode } from '../FillInviteCode';
import { isFull } from '../memberLimit';
import type { UpperUserInfo } from '../records';
import { TeamApi } from '../TeamApi';
import { MemberPlaceholders } from '../views/MemberPlaceholders';
import { askToConfirm, showAsked, showPending } from './joinSheets';
import { LeaderCard } from './LeaderCard';
import { mayJoinTeam } from './mayJoinTeam';
import { type Notice, NoticeView } from './NoticeView';

/** Why the user has no team, by the number that a message carries. */
const notices: readonly Notice[] = [
  { isGood: true, text: 'team.requestApproval' },
  { isGood: false, text: 'team.failTeam' },
  { isGood: false, text: 'team.removeByTeam' },
];
/**
 * The first index of `notices`. With this `pageType` the page has a fixed heading and ignores the
 * title from the route.
 */
const RELEASED = 0;

const IN_A_TEAM = 110201;
const HAS_ASKED = 110202;

/**
 * `HAS_ASKED` has no text here because `_ask` explains it with a sheet. Out of focus it gets the
 * general 'my.failAddTeam', as a code that isn't listed does.
 */
const refusals: Record<number, TextKey> = {
  [IN_A_TEAM]: 'team.yourJoindOtherTeam',
  110204: 'team.exceedTeamMax',
  110103: 'my.ownTimCode',
  110104: 'my.ownWenloCode',
};

type State = {
  /** Whether the server takes no request from the user now. The next answer of the list ends it. */
  isBlocked: boolean;
};

/** Leaders whom a creator without a team can ask to take them in. */
@observer
export class LeadersPage extends Component<PageProps<'LeadersPage'>, State> {
  state: State = { isBlocked: false };
  private list = createRef<PagedList<UpperUserInfo>>();
  /**
   * Set on mount and called on unmount, so that a page that is gone no longer renews its list.
   */
  private stopListening?: () => void;

  componentDidMount() {
    // Whoever asks a leader from here hears of it in `_ask`. But who has left may be back in a new page.
    const renew = (sender: Page) => sender !== this.props.navigation && this.list.current?.renew();
    this.stopListening = AppEventBus.register('submitted', renew).remove;
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { pageType, title } = this.props.route.params ?? {};
    const isReleased = pageType === RELEASED;
    const heading = isReleased ? I18n.t('team.exclamationTeam') : asText(title);
    return (
      <View style={Styles.container}>
        <NavBar title={heading ?? I18n.t('team.recommandMaster')} hideBottomLine />
        <PagedList
          ref={this.list}
          api={this._load}
          keyOf="userId"
          header={this._renderHeader()}
          caption={<Text style={styles.caption}>{I18n.t('team.hereRecommand')}</Text>}
          placeholder={<MemberPlaceholders />}
          extraData={this.state.isBlocked}
          renderItem={this._renderLeader}
        />
      </View>
    );
  }

  _renderHeader() {
    const { pageType, userName } = this.props.route.params ?? {};
    // `type` is the index in `notices`: a `pageType` of 1 gives 'team.failTeam', while 3 or none
    // gives no notice.
    const notice = notices.find((_, type) => type === pageType); // a text is no number
    return (
      <View style={styles.header}>
        {notice && <NoticeView notice={notice} leader={userName} />}
        {showFillInviteCode() && <FillInviteCode />}
      </View>
    );
  }

  /**
   * The cards take `isBlocked` from the state and not from their item, so the list gets it as
   * `extraData` too: a change of it alters no item.
   */
  _renderLeader = ({ item }: { item: UpperUserInfo }) => (
    <LeaderCard leader={item} isBlocked={this.state.isBlocked} onJoin={() => this._join(item)} />
  );

  _load = async (query: PageQuery) => {
    // Later pages skip this check. A no gives one empty page without asking for leaders, and a
    // failure of the check reaches the list as a failed load.
    if (query.page === 1 && !(await mayJoinTeam())) return { list: [], totalPage: 1 };
    const leaders = await TeamApi.listRecommendedLeaders(query);
    // Runs only once leaders have arrived, so a failed load or a no from `mayJoinTeam` leaves the
    // block as it was.
    this.setState({ isBlocked: false });
    return leaders;
  };

  /**
   * The order of the cases counts. A leader in the session settles the matter whatever the state
   * says, and a block comes before the check for a full team, so a blocked user hears of their
   * pending request and not of this leader's team.
   */
  _join(leader: UpperUserInfo) {
    if (hasLeader()) {
      this.setState({ isBlocked: true });
      Toast.info(I18n.t('team.yourJoindOtherTeam'));
    } else if (this.state.isBlocked) {
      this._explainPending();
    } else if (isFull(leader)) {
      this.list.current?.renew();
      Toast.info(I18n.t('team.exceedTeamMax'));
    } else {
      askToConfirm(leader, () => this._ask(leader));
    }
  }

  _ask = (leader: UpperUserInfo) =>
    submit(this.props.navigation, {
      name: 'request to join a team',
      content: leader.userId,
      send: () => TeamApi.askToJoin({ upperUserId: leader.userId }),
      // Takes the request as arrived if the first pending one carries this leader's name.
      hasArrived: async () => (await this._findPending())?.userName === leader.userName,
      renew: (failure) => {
        // These two refusals block the cards instead of renewing the list, since a renewal could
        // end in `_load` clearing the block at once. After a success there is no `failure`, so the
        // list is renewed.
        const isBlocked = failure?.code === IN_A_TEAM || failure?.code === HAS_ASKED;
        if (isBlocked) this.setState({ isBlocked });
        else this.list.current?.renew();
        // `_join` found no leader in the session, yet the server knows of one. Once the info is
        // updated, `hasLeader` can catch the next press.
        if (failure?.code === IN_A_TEAM) updateUserInfo();
      },
      success: fillIn(I18n.t('team.waitMasterApproval'), leader.userName),
      showSuccess: () => showAsked(leader),
      refusal: ({ code }) => {
        // `void` makes the callback return undefined, so `submit` gets no text on top of the
        // sheet.
        if (code === HAS_ASKED && this.props.navigation.isFocused()) return void this._explainPending();
        return I18n.t(refusals[code] ?? 'my.failAddTeam');
      },
    });

  /** The leader who has yet to answer the user. */
  async _findPending() {
    // Status 0 is that of a request without an answer. Only the first of the list is used, and an
    // empty list gives undefined.
    const { list } = await TeamApi.listJoinRequests({ page: 1, limit: 20, status: 0, type: 1 });
    return list[0];
  }

  /**
   * Ends in one of three ways. A pending request is named in a sheet, a failed lookup gives a
   * toast and keeps the block, and an empty answer renews the list, where `_load` lifts the block
   * once leaders arrive.
   */
  _explainPending = () =>
    askFirst(this.props.navigation, this._findPending(), (pending, failure) => {
      if (pending) showPending(pending.userName);
      else if (failure) Toast.info(I18n.t('my.failAddTeam'));
      else this.list.current?.renew(); // the user may ask again
    });
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingTop: 12, paddingHorizontal: 12 },
  caption: { ...Styles.size_16, marginTop: 12, marginHorizontal: 16, fontWeight: '600' },
});
