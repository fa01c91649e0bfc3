import { observer } from 'mobx-react';
import { Component } from 'react';
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { keepCurrent } from '@/app/navigation/whenShown';
import { CountedTabs } from '@/app/requests/CountedTabs';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { updateUserInfo } from '@/app/session/refreshUser';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { whenInFrontAgain } from '@/platform/inFront';
import { NavBar } from '@/ui/NavBar';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { FollowApi, type Sorted } from '../FollowApi';
import { type FollowingRecord, RelationState } from '../records';
import { TitleView } from '../TitleView';
import { UserCard } from '../UserCard';
import { timeToAnswer } from './deadlines';
import { FollowedCard } from './FollowedCard';
import { FollowerCard } from './FollowerCard';
import { FollowerOrderCard, FollowerOrderOutline } from './FollowerOrderCard';
import { FollowList } from './FollowList';
import { openFollower, showReasons } from './followerSheets';
import { tellAboutFollow } from './tellAboutFollow';

/** What became of the user's follows and followers. */
@observer
export class FollowHistoryPage extends Component<PageProps<'FollowHistoryPage'>> {
  private orders = new Remembered('user', 'follower_orders', async () => {
    const answer = await FollowApi.listFollowerOrders();
    return answer?.list ?? [];
  });
  private tabs = new CountedTabs((tab, query: Sorted) => FollowApi.listFollows({ ...query, type: tab + 1 }));
  /** Whom the user has gone to follow again, and whether the user knows what the server says to it. */
  private followedAgain?: { followed: FollowingRecord; isKnown: boolean; mayHaveArrived?: boolean };
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    updateUserInfo();
    this.stopListening = [keepCurrent(this.props.navigation, this._loadOrders), whenInFrontAgain(this._tellFollowBack)];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('interlock.swap')} />
        <FollowList
          navigation={this.props.navigation}
          header={this._renderHeader()}
          names={[I18n.t('interlock.myFollow.follower'), I18n.t('interlock.myFollow.following')]}
          tabs={this.tabs}
          renderFollow={this._renderFollow}
          onRefresh={this._loadOrders}
        />
      </View>
    );
  }

  _renderHeader() {
    const { data: orders, missing } = this.orders;
    const [newest, ...others] = orders ?? [];
    return (
      <View>
        <UserCard showsTiktok onPress={() => NavigationService.navigate('CoinLedgerPage')} />
        {(newest || !(orders || missing)) && (
          <>
            <TitleView
              title={I18n.t('interlock.myFollow.history')}
              rightText={others.length > 0 ? I18n.t('all') : undefined}
              rightAction={() => NavigationService.navigate('FollowerOrdersPage')}
            />
            {newest ? <FollowerOrderCard order={newest} /> : <FollowerOrderOutline />}
          </>
        )}
        <TitleView title={I18n.t('interlock.myFollow.followHistory')} />
      </View>
    );
  }

  _renderFollow = (follow: FollowingRecord, tab: number) =>
    tab === 0 ? (
      <FollowerCard follower={follow} onPress={this._openFollower} />
    ) : (
      <FollowedCard
        followed={follow}
        onExplain={() => showReasons('interlock.myFollow.failedDesc2')}
        onPress={this._openFollowed}
      />
    );

  _loadOrders = () => succeeds(this.orders.load());

  /** The Indonesian word is meant for every language. */
  _openFollower = (follower: FollowingRecord) => openFollower(follower, this.props.navigation, 'Berhasil');

  _openFollowed = (followed: FollowingRecord) => {
    if (followed.status !== RelationState.reported) return TikTokHelper.goToTiktokProfile(followed.atiktokId);
    showAlert({
      text: I18n.t('interlock.component.unFollowing', { name: timeToAnswer(followed) || '0min' }),
      buttons: [
        { title: I18n.t('interlock.component.appeal'), onPress: () => this._askToAppeal(followed) },
        { title: I18n.t('interlock.component.followBack'), onPress: () => this._followAgain(followed) },
      ],
    });
  };

  _askToAppeal(followed: FollowingRecord) {
    const appeal = () =>
      tellAboutFollow(followed, this.props.navigation, {
        content: 'appeal',
        send: () => FollowApi.appeal({ followingId: followed.id }),
        success: I18n.t('interlock.myFollow.bindSuccess'),
        refusal: () => I18n.t('interlock.myFollow.bindFailed'),
      });
    showAlert({
      title: I18n.t('interlock.myFollow.sure'),
      buttons: [{ title: I18n.t('cancel') }, { title: I18n.t('confirm'), onPress: appeal }],
      hideClose: true,
    });
  }

  async _followAgain(followed: FollowingRecord) {
    if (await TikTokHelper.goToTiktokProfile(followed.atiktokId)) this.followedAgain = { followed, isKnown: false };
  }

  /** Whenever the user is back from another app: they may have followed only at their second visit. */
  _tellFollowBack = async () => {
    const { followedAgain } = this;
    if (!followedAgain) return;
    const { followed, isKnown } = followedAgain;
    const send = () => FollowApi.followBack({ followingId: followed.id });
    if (isKnown) return void succeeds(send()); // no news to the user
    const isDone = await tellAboutFollow(followed, this.props.navigation, {
      content: 'follow back',
      send,
      success: I18n.t('interlock.component.waitVerify'),
      refusal: () => {
        followedAgain.isKnown = true;
        return followedAgain.mayHaveArrived ? undefined : I18n.t('fail'); // perhaps only the repetition is refused
      },
    });
    followedAgain.isKnown ||= isDone;
    followedAgain.mayHaveArrived = true;
  };
}
