/*
 * Shows the room behind an invitation's token, with the other levels below, and lets the user
 * join. Loading fetches both, and a settled invitation is taken out of AppModel. Joining goes
 * through stages: the TikTok name, outcomeBefore, then the request to accept, whose refusal
 * outcomeOf turns into an outcome. What stands in the way ends up in _tell, which chooses between
 * a message, a room, the obstacle's dialog and loading again.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { EMPTY_ANSWER, NO_ANSWER, RequestFailure, SESSION_ENDED } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { codeOf } from '@/app/requests/codeOf';
import { loadParts } from '@/app/requests/loadParts';
import { Remembered } from '@/app/requests/Remembered';
import { checkTiktokName } from '@/app/session/checkTiktokName';
import { asText } from '@/app/tools/untrusted';
import { NavBar } from '@/ui/NavBar';
import { isUncovered } from '@/ui/overlays/isUncovered';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Sky } from '@/ui/Sky';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { enterRoom } from '../enterRoom';
import { findRoom } from '../findRoom';
import { PrizeApi } from '../PrizeApi';
import { type ActivityRoom, RoomStatus } from '../records';
import { InvitationCard } from './InvitationCard';
import { type Outcome, outcomeBefore, outcomeOf } from './invitationOutcome';
import { LevelCards } from './LevelCards';
import type { LadderEntry } from './ladder';
import { loadLadder } from './loadLadder';
import { ObstacleCard } from './ObstacleCard';
import { obstacleText } from './obstacles';
import { playLevel } from './playLevel';

/** An invitation into somebody's group, and below it the rest of the ladder. */
@observer
export class RoomInvitationPage extends Component<PageProps<'RoomInvitationPage'>> {
  /**
   * Has to stand above the room, whose name and loader are made from it.
   */
  private token = asText(this.props.route.params?.token) ?? '';
  /**
   * The token is part of the name, so that another invitation doesn't start with the room of this
   * one.
   */
  private room = new Remembered('user', `invitation_${this.token}`, () => loadInvitingRoom(this.token));
  private ladder = new Remembered('user', 'ladder', loadLadder);

  render() {
    const { data: room, missing } = this.room;
    return (
      <View style={Styles.container}>
        <Sky color="red" />
        <NavBar white title={I18n.t('active.inviteHall.navTitle')} />
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
        >
          <InvitationCard room={room} missing={missing} onPress={this._join} onTryAgain={this._load} />
          <Text style={styles.title} accessibilityRole="header">
            {I18n.t('active.inviteHall.otherActive')}
          </Text>
          <LevelCards ladder={this.ladder} except={room?.levelId} onPress={this._play} onTryAgain={this._load} />
        </PageScroll>
      </View>
    );
  }

  /**
   * The room is loaded apart from the ladder because _loadRoom has to tell its failure codes
   * apart.
   */
  _load = () => Promise.all([this._loadRoom(), loadParts(this.props.navigation, this.ladder)]);

  /** Only an answer settles an invitation. Without one it waits, for a better line or for the sign-in. */
  async _loadRoom() {
    const code = await codeOf(this.room.load());
    // Returns before the link is cleared, so the invitation is still in AppModel for a later
    // attempt.
    if (code === NO_ANSWER || code === SESSION_ENDED) return;
    // The tokens are compared because AppModel may hold another link by now, which must not be
    // lost.
    if (AppModel.actLinkInfo.token === this.token) AppModel.setActLinkInfo();
    // Code 0 is success and needs no more. With any other code, the user is told and taken back,
    // provided that nothing covers the page.
    if (code === 0 || !isUncovered(this.props.navigation)) return; // a sheet may be telling why
    Toast.info(I18n.t('active.inviteHall.expired'));
    NavigationService.goBack();
  }

  _play = (entry: LadderEntry) => {
    if (checkTiktokName()) playLevel(entry, this.props, this.ladder);
  };

  /** Whoever lacks a TikTok name comes back here with one: only this page still knows the invitation. */
  _join = (room: ActivityRoom) => {
    if (!checkTiktokName()) return;
    // The failure has to be looked at first. A check that failed may bring no outcome either, and
    // with the order turned round it would pass for a free way and accept the invitation.
    askFirst(this.props.navigation, outcomeBefore(room), (outcome, failure) => {
      if (failure) this._tell({ text: 'error.systemErr' }, room);
      else if (outcome) this._tell(outcome, room);
      else this._accept(room);
    });
  };

  _accept(room: ActivityRoom) {
    const { userHead, tiktokUserName, levelId } = room;
    enterRoom(this.props.navigation, {
      levelId,
      content: `room ${room.id}`,
      // The invitation is accepted by its token; the room's id just serves to name the content.
      send: () => PrizeApi.acceptInvitation({ token: this.token }),
      // Replaces this page, so that going back from the room doesn't lead to an invitation already
      // accepted.
      open: (roomId) => NavigationService.replace('RoomPage', { roomId, uppderUser: { userHead, tiktokUserName } }),
      refusal: ({ code }) => {
        // The code alone may not explain the refusal. outcomeOf works it out with the loading
        // toast shown, and _tell follows once that is done.
        LoadingToast.during(outcomeOf(code, room)).then((outcome) => this._tell(outcome, room));
        // Gives enterRoom no text to show, as _tell brings the message.
        return undefined;
      },
    });
  }

  /**
   * Messages appear even when the user has moved on to another page, but pages and the dialog open
   * just while this one is focused. Focus is read once at the start, so all the steps go by the
   * same answer.
   */
  _tell({ roomId, obstacle, inviter, text }: Outcome, room: ActivityRoom) {
    const isInSight = this.props.navigation.isFocused();
    if (text) Toast.info(I18n.t(text));
    // Out of sight, the obstacle's text comes as a toast in place of the dialog.
    if (obstacle && !isInSight) Toast.info(obstacleText(obstacle, inviter));
    if (!isInSight) return;
    // Follows the label of the dialog's button: 'inActive' leads to the running room, any other
    // obstacle to the ladder.
    const goOn = obstacle === 'inActive' ? this._openRunning : openLadder;
    // A room goes before an obstacle if an outcome has both. With neither, as in the outcome for a
    // failed check, the page loads again after the message.
    if (roomId) NavigationService.navigate('RoomPage', { roomId });
    else if (obstacle)
      PageOverlay.show(
        <ObstacleCard obstacle={obstacle} room={room} inviter={inviter} onGoOn={goOn} onClose={this._load} />,
        { isCenter: true },
      );
    else this._load(); // the level may be closed by now
  }

  /**
   * Opens the room that was found if it is running. With none, or one in another state, the ladder
   * opens, so the button still leads somewhere.
   */
  _openRunning = () =>
    askFirst(this.props.navigation, findRoom({ sort: 1 }), (room) => {
      if (room?.status === RoomStatus.running) NavigationService.navigate('RoomPage', { roomId: room.id });
      else openLadder();
    });
}

const openLadder = () => NavigationService.navigate('LadderPage');

/**
 * An empty answer becomes a failure. Otherwise the load would count as a success, and the page
 * would stay without a room and without a word about it.
 */
async function loadInvitingRoom(token: string) {
  const room = await PrizeApi.getInvitingRoom({ token });
  if (!room) throw new RequestFailure(EMPTY_ANSWER, 'There is no such invitation');
  return room;
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  title: { ...Styles.size_16, marginTop: 4, marginHorizontal: 16, fontWeight: '600' },
});
