/*
 * Shows a room's members as a paged list under a head and a pinned summary, with a foot while the
 * room is under way. The list asks _load for its pages, and page 1 refreshes the remembered room
 * too, from which head, summary, cards, foot and rules are drawn. Presses on a card go on to
 * changeGroup with the room's id and the navigation. One ScrollOffset goes to the list, and its
 * value to the bar on top.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asList, asNumber } from '@/app/tools/untrusted';
import { MemberPlaceholders } from '@/team/views/MemberPlaceholders';
import { headerSize } from '@/ui/insets';
import { PinnedList } from '@/ui/lists/PinnedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { RuleButton } from '@/ui/rules/RuleButton';
import { Styles } from '@/ui/Styles';
import { PrizeApi } from '../PrizeApi';
import type { ActivityRoom, RoomMember } from '../records';
import { refreshRoom } from '../refreshRoom';
import { rememberRoom } from '../rememberRoom';
import { hasSucceeded, isFull, isUnderWay } from '../roomTasks';
import { tellOnce } from '../tellOnce';
import { askToRemove, remindMember } from './changeGroup';
import { GroupFoot } from './GroupFoot';
import { GroupHead } from './GroupHead';
import { MemberCard } from './MemberCard';
import { SuccessSummary } from './SuccessSummary';

type State = {
  /** The pictures of the members who have succeeded. */
  winners?: string[];
};

/** The third task of a room: the creators whom the user has invited, and how far they are. */
@observer
export class GroupPage extends Component<PageProps<'GroupPage'>, State> {
  /**
   * Makes the safe area's insets available as this.context. From their top render works out the
   * header's height, at which the summary is pinned.
   */
  static contextType = SafeAreaInsetsContext;
  state: State = {};
  /**
   * Has to stand above the room: field initialisers run from top to bottom, and rememberRoom needs
   * the id. If asNumber yields nothing, the id is 0.
   */
  private roomId = asNumber(this.props.route.params?.roomId) ?? 0;
  private room = rememberRoom(this.roomId);
  private scrolled = new ScrollOffset();

  render() {
    const room = this.room.data?.room;
    return (
      <View style={Styles.container}>
        <PinnedList
          navigation={this.props.navigation}
          api={this._load}
          keyOf="userId"
          query={this.roomId}
          header={<GroupHead level={room?.level} />}
          pinned={<SuccessSummary room={room} heads={this.state.winners} />}
          pinnedAt={headerSize(this.context as { top: number }).height}
          scrolled={this.scrolled}
          placeholder={<MemberPlaceholders />}
          extraData={room}
          renderItem={this._renderMember}
        />
        {room && isUnderWay(room) && <GroupFoot room={room} page={this.props} />}
        <PictureBar
          unshaded
          title={I18n.t('active.team.navTitle')}
          scrolled={this.scrolled.value}
          fade={[110, 120]}
          renderRight={(tintColor) => <RuleButton tintColor={tintColor} rules={rulesOf(room)} />}
        />
      </View>
    );
  }

  /**
   * Until the room is known, mayAct is false and the card has no buttons. Render passes the same
   * room as extraData, so that a change of the room reaches the list even when the members stay
   * the same.
   */
  _renderMember = ({ item }: { item: RoomMember }) => {
    const room = this.room.data?.room;
    const page = this.props.navigation;
    return (
      <MemberCard
        member={item}
        mayAct={!!room && isUnderWay(room) && !hasSucceeded(item)}
        onRemind={() => remindMember(this.roomId, item, page)}
        onRemove={() => askToRemove(this.roomId, item, page)}
      />
    );
  };

  /**
   * Members and room are requested side by side, and the page is handed over once both are there.
   * For a later page the second item is just false, which Promise.all lets through.
   */
  _load = async (query: PageQuery) => {
    const [members] = await Promise.all([
      PrizeApi.listMembers({ ...query, roomId: this.roomId }),
      query.page === 1 && this._loadRoom(),
    ]);
    // These are the winners of the page at hand, not of the whole group. The summary therefore
    // also looks at the room's own count.
    const winners = asList(members?.list).filter(hasSucceeded);
    // Without the check for page 1, loading page 2 would replace the first winners by those of
    // page 2. Before page 1 has come, winners stays undefined, which the summary shows as still
    // loading.
    if (query.page === 1) this.setState({ winners: winners.map(({ userHead }) => userHead) });
    return members;
  };

  /**
   * The notice needs a room that is both under way and full. When refreshRoom gives none, nothing
   * is told.
   */
  async _loadRoom() {
    const room = await refreshRoom(this.room, this.props);
    if (!room || !isUnderWay(room) || !isFull(room)) return;
    // Not awaited: the members needn't wait for the notice.
    tellOnce(room, this.props.navigation, {
      notice: 'roomFull',
      findText: async () => I18n.t('active.team.noteDesc'),
      button: I18n.t('ok'),
    });
  }
}

/**
 * The first rule names the number of places, so it is left out while that is unknown or 0, and two
 * rules remain.
 */
function rulesOf(room?: ActivityRoom) {
  const places = room?.level?.maxRoomUserCount;
  return {
    title: I18n.t('active.team.groupRule'),
    ruleList: [
      ...(places ? [I18n.t('active.team.rule1', { count: places })] : []),
      I18n.t('active.team.rule2'),
      I18n.t('active.team.rule3'),
    ],
  };
}
