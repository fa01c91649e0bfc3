/*
 * Pages through the rooms recommended for one level and lets the user join one. The level comes
 * from the route and goes into the page queries and into the join. Accepting a room first checks
 * the record as it was listed; only a room that passes goes to enterRoom, together with the
 * request, the way to the room's page and the texts for a refusal. List and picture bar share one
 * scroll offset, by which the bar fades.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asNumber } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { MemberPlaceholders } from '@/team/views/MemberPlaceholders';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { Toast } from '@/ui/overlays/Toast';
import { PictureBar } from '@/ui/PictureBar';
import { PictureHead } from '@/ui/PictureHead';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { enterRoom } from '../enterRoom';
import { leaveForLadder } from '../leaveForLadder';
import { PrizeApi } from '../PrizeApi';
import type { RecommendedRoom } from '../records';
import { isFull } from '../roomTasks';
import { reasonOfEnd } from './obstacles';
import { RoomToJoin } from './RoomToJoin';

/**
 * Texts by the code of a refusal. A code that isn't here falls back to the general text in
 * _accept, so an entry is needed only where there is something more exact to say.
 */
const refusals: Record<number, TextKey> = {
  100303: 'active.inviteHall.inActive',
  100306: 'active.activeList.isFull',
  109903: 'active.inviteHall.inActive',
};

/** Other creators' rooms of a level. Whoever was invited by nobody joins one of them. */
export class RoomsToJoinPage extends Component<PageProps<'RoomsToJoinPage'>> {
  /**
   * Read once, when the page is created. Without a number in the route it is 0, so the queries
   * still carry a level.
   */
  private levelId = asNumber(this.props.route.params?.levelId) ?? 0;
  /**
   * Lets _accept refresh the list when a room turns out to be full or over.
   */
  private list = createRef<PagedList<RecommendedRoom>>();
  private scrolled = new ScrollOffset();

  render() {
    const title = I18n.t('active.activeList.navTitle');
    return (
      <View style={Styles.container}>
        <PagedList
          ref={this.list}
          api={this._load}
          navigation={this.props.navigation}
          header={<Head />}
          placeholder={<MemberPlaceholders />}
          renderItem={this._renderRoom}
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <PictureBar unshaded title={title} pictureTitle={title} scrolled={this.scrolled.value} fade={[0, 20]} />
      </View>
    );
  }

  /**
   * An arrow function, because the list calls it without the page as `this`. The level is put in
   * after the query, so nothing in the query can replace it.
   */
  _load = (query: PageQuery) => PrizeApi.listRecommendedRooms({ ...query, levelId: this.levelId });

  _renderRoom = ({ item }: { item: RecommendedRoom }) => <RoomToJoin room={item} onAccept={() => this._accept(item)} />;

  _accept = (room: RecommendedRoom) => {
    // Being full is looked at first: a lost room with a full group is told as 'isFull' here, while
    // obstacleTo would answer 'isEnd'. A running room with a free place gives undefined and goes
    // on.
    const reason = isFull(room) ? 'isFull' : reasonOfEnd(room);
    if (reason) {
      this.list.current?.refresh(); // much may have changed since the rooms were listed
      return Toast.info(I18n.t(`active.activeList.${reason}`));
    }
    const { userHead, tiktokUserName } = room;
    enterRoom(this.props.navigation, {
      levelId: this.levelId,
      content: `room ${room.id}`,
      send: () => PrizeApi.joinRoom({ roomId: room.id }),
      // Replaces this page, so going back from the room doesn't lead to the list again. The
      // owner's picture and name go along in the same shape that startLevel uses for an inviter.
      open: (roomId) => NavigationService.replace('RoomPage', { roomId, uppderUser: { userHead, tiktokUserName } }),
      refusal: ({ code }) => I18n.t(refusals[code] ?? 'active.activeList.invitedFailed'),
      proof: { title: I18n.t('active.inviteHall.lookMyActive'), open: () => leaveForLadder(this.props, 0) },
    });
  };
}

const Head = () => (
  <PictureHead picture={require('@/res/activity/rooms_bg.png')} aspectRatio={375 / 184} style={styles.head}>
    <Text style={styles.title}>{I18n.t('active.activeList.inviteYouJoin')}</Text>
    <Text style={styles.text}>{I18n.t('active.activeList.receiveInvitation')}</Text>
  </PictureHead>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, marginBottom: 12, paddingBottom: '19%', paddingHorizontal: 12 },
  title: { ...Styles.size_14, marginTop: 8, fontWeight: '700', textAlign: 'center', color: Colors.white },
  text: { ...Styles.size_12, textAlign: 'center', color: Colors.white },
});
