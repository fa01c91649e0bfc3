/*
 * Shows one room from two remembered records, the room itself and the first page of its members,
 * and draws them again as they change. Loading asks for both, but only the answer for the room
 * decides what follows: news on success, a toast when no answer came, and the way back to the
 * ladder when the room is refused. The matching switch goes through a question before anything is
 * sent. Playing again replaces this page with one for the new room.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { NO_ANSWER, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { codeOf } from '@/app/requests/codeOf';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { Remembered } from '@/app/requests/Remembered';
import { submit } from '@/app/requests/submit';
import { asNumber, asRecord } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { TryAgain } from '@/ui/loading/TryAgain';
import { NavBar } from '@/ui/NavBar';
import { isUncovered } from '@/ui/overlays/isUncovered';
import { Toast } from '@/ui/overlays/Toast';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Sky } from '@/ui/Sky';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { leaveForLadder } from '../leaveForLadder';
import { PrizeApi } from '../PrizeApi';
import { rememberRoom } from '../rememberRoom';
import { shownNotices } from '../shownNotices';
import { startRoom } from '../startRoom';
import { askForMatching } from './askForMatching';
import { MOST_HEADS } from './GroupSection';
import { nextNotice } from './nextNotice';
import { PrizeCard } from './PrizeCard';
import { ProgressCard } from './ProgressCard';
import { RoomFoot } from './RoomFoot';
import { TaskCards } from './TaskCards';
import { tellNews } from './tellNews';
import { SpaceBelowEntry, WhatsAppEntry } from './WhatsAppEntry';

/** The user's attempt at a level of the ladder: the prize, the time that is left, and the three tasks. */
@observer
export class RoomPage extends Component<PageProps<'RoomPage'>> {
  /**
   * Fields are set in order, and both records below use roomId, so it has to come first. It is
   * read once per page instance; a param that isn't a number gives 0.
   */
  private roomId = asNumber(this.props.route.params?.roomId) ?? 0;
  private inviter = asRecord(this.props.route.params?.uppderUser);
  private room = rememberRoom(this.roomId);
  private members = new Remembered('user', `room_members_${this.roomId}`, () =>
    PrizeApi.listMembers({ roomId: this.roomId, page: 1, limit: MOST_HEADS }),
  );

  render() {
    const { data, missing } = this.room;
    const room = data?.room;
    return (
      <View style={Styles.container}>
        <Sky color="red" />
        <NavBar white title={I18n.t('active.detail.navTitle')} renderRight={this._renderRules()} />
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
        >
          {missing ? <TryAgain carded onPress={this._load} /> : <PrizeCard data={data} onEnd={this._load} />}
          <ProgressCard room={room} />
          <TaskCards
            data={data}
            members={this.members.data}
            onSwitchMatching={() => room && askForMatching(room, this._match)}
          />
          <SpaceBelowEntry />
        </PageScroll>
        <RoomFoot data={data} onPlayAgain={this._playAgain} />
        <WhatsAppEntry />
      </View>
    );
  }

  _renderRules = () => (
    <UIButton style={styles.rules} onPress={this._openRules}>
      <Text style={styles.rulesText}>{I18n.t('active.detail.rule')}</Text>
    </UIButton>
  );

  _openRules = () =>
    NavigationService.navigate('RoomRulesPage', { info: this.room.data?.room.level?.description ?? '' });

  /**
   * Serves the pull, the retry button and the end of the prize card alike.
   */
  _load = async () => {
    // Not awaited, so slow or failing members don't hold up the room.
    this.members.load().catch(() => {}); // the heads stay as they were
    const code = await codeOf(this.room.load());
    // The user may have gone to another page during the wait, and neither a toast nor a jump to
    // the ladder belongs there. An ended session is passed over silently here.
    if (!this.props.navigation.isFocused() || code === SESSION_ENDED) return;
    if (code === 0) return this._tellNews();
    // With a remembered room on screen a toast is enough; without one there is no toast.
    if (code === NO_ANSWER) return this.room.data && Toast.info(I18n.t('error.netTimeout'));
    Toast.info(I18n.t('active.unavailable'));
    leaveForLadder(this.props);
  };

  async _tellNews() {
    const room = this.room.data?.room;
    if (!room) return;
    const news = nextNotice(room, await shownNotices.of(room.id), !!this.inviter);
    // Checked after the wait for the shown notices, because something may have covered the page
    // meanwhile. News held back this way isn't marked as shown, so a later load can tell it.
    const page = this.props.navigation;
    if (news && isUncovered(page)) tellNews(news, room, { inviter: this.inviter, page });
  }

  /**
   * Takes the wanted state and doesn't flip the current one, which lets hasArrived compare it with
   * the room.
   */
  _match = (isRecommend: boolean) => {
    const { roomId } = this;
    submit(this.props.navigation, {
      name: `matching of room ${roomId}`,
      content: isRecommend,
      send: () => PrizeApi.setAutoMatch({ roomId, isRecommend }),
      // Reads the room from the server anew, not from the remembered record. If no room comes
      // back, undefined equals neither true nor false, so the change doesn't count as arrived.
      hasArrived: async () => (await PrizeApi.getRoom({ roomId }))?.isRecommend === isRecommend,
      refusal: () => I18n.t('error.systemErr'),
    });
  };

  /** The new room takes the place of this one. */
  _playAgain = oneAtATime(async () => {
    // RoomFoot offers the button only with data, so levelId comes from a loaded room. The old
    // params are spread first: roomId is replaced, while uppderUser goes along to the new page.
    const { route } = this.props;
    const isStarted = await startRoom(Number(this.room.data?.room.levelId), this.props, (roomId) =>
      NavigationService.replacePage(route, 'RoomPage', { ...route.params, roomId }),
    );
    if (!isStarted) leaveForLadder(this.props, 500);
  });
}

const styles = StyleSheet.create({
  /** Narrow, since the title is long. */
  rules: { minWidth: 44, paddingVertical: 14, paddingLeft: 4, paddingRight: 12 },
  rulesText: { ...Styles.size_12, color: Colors.white },
  cards: { gap: 8, paddingHorizontal: 12 },
});
