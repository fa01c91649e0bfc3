import { Component } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { onNewDay } from '@/app/navigation/onNewDay';
import type { PageProps } from '@/app/navigation/Routes';
import { whenSeen } from '@/app/navigation/whenShown';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { checkTiktokName } from '@/app/session/checkTiktokName';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { gradient } from '@/ui/gradient';
import { NavBar } from '@/ui/NavBar';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { FollowState } from '../records';
import { creditPurchases } from '../topup/creditPurchases';
import { UserCard } from '../UserCard';
import { CreatorCards } from './CreatorCards';
import { type Creator, Creators } from './Creators';
import { explainFailure } from './explainFailure';

/** How many follows count on one day. */
const MOST_A_DAY = 200;

/** How often the server is asked about new follows, in milliseconds. */
const PAUSE = 5000;

/** Creators follow each other on TikTok for coins, which bring them followers of their own. */
export class MutualFollowPage extends Component<PageProps<'MutualFollowPage'>> {
  private creators = new Creators();
  /** Whom the creators are shown to. */
  private viewer?: number;
  private hasToldTrouble = false;
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    const { navigation } = this.props;
    updateUserInfo();
    const timer = setInterval(this._checkAll, PAUSE);
    this.stopListening = [
      () => clearInterval(timer),
      whenSeen(navigation, this._findCreators),
      whenSeen(navigation, this._submit),
      onNewDay(this.creators.load), // each of them says how many follows the day has had
      creditPurchases(navigation),
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('interlock.navTitle')} hideBottomLine renderRight={<RulesButton />} />
        <PageScroll>
          <UserCard onPress={() => open('FollowHistoryPage')} />
          <View style={styles.entries}>
            <Entry
              name="interlock.increasedFollowers"
              picture={require('@/res/interlock/followers.png')}
              onPress={() => open('ExchangePage')}
            />
            <Entry
              name="interlock.refills"
              picture={require('@/res/interlock/coin.png')}
              onPress={() => open('TopUpPage')}
            />
          </View>
          <CreatorCards creators={this.creators} onFollow={this._follow} onRefresh={this._refresh} />
        </PageScroll>
      </View>
    );
  }

  /** There may be some by now, or a connection. Whoever signs in here gets others than a guest: not themselves. */
  _findCreators = () => {
    const { list, loading, load } = this.creators;
    const { userId } = UserModel.userInfo;
    if (userId !== this.viewer || (!list?.length && !loading)) load();
    this.viewer = userId;
  };

  _follow = async (creator: Creator) => {
    if (!checkTiktokName()) return;
    if (creator.followingCount >= MOST_A_DAY) return Toast.info(I18n.t('interlock.max'));
    if (await TikTokHelper.goToTiktokProfile(creator.tiktokId)) this.creators.noteOpened(creator);
  };

  /**
   * Back from TikTok, the user has followed whoever they went for. The server looks whether that is true. It may hear of it
   * only now, when there was no answer, or the user had to sign in again.
   */
  _submit = oneAtATime(async () => {
    if (!UserModel.isLogin || !this.creators.hasOpened()) return;
    const isKnown = await LoadingToast.during(this.creators.submitOpened());
    if (!isKnown && UserModel.isLogin) Toast.info(I18n.t('interlock.systemBusy'));
  });

  _checkAll = () => {
    if (UserModel.isLogin && this.props.navigation.isFocused()) this.creators.unchecked.forEach(this._check);
  };

  _check = async (followId: number) => {
    const { navigation } = this.props;
    try {
      const result = await this.creators.check(followId);
      if (result?.status === FollowState.verified) updateUserInfo();
      if (result?.status === FollowState.failed && navigation.isFocused()) explainFailure(result);
    } catch (failure) {
      if (this.hasToldTrouble || failureOf(failure).needsUser || !navigation.isFocused()) return;
      this.hasToldTrouble = true;
      Toast.info(I18n.t('interlock.systemBusy'));
    }
  };

  _refresh = oneAtATime(async () => {
    if (!checkTiktokName() || (await this.creators.replace())) return;
    if (UserModel.isLogin) Toast.info(I18n.t('interlock.systemBusy'));
  });
}

/** All that the user has here needs their name on TikTok. */
function open(page: 'FollowHistoryPage' | 'ExchangePage' | 'TopUpPage') {
  if (checkTiktokName()) NavigationService.navigate(page);
}

const RulesButton = () => (
  <UIButtonWithImage
    source={require('@/res/nav/question.png')}
    label={I18n.t('interlock.rule.followExplanation')}
    btnStyle={styles.rules}
    onPress={() => NavigationService.navigate('FollowRulesPage')}
  />
);

type EntryProps = { name: TextKey; picture: ImageProps['source']; onPress: () => void };

const Entry = ({ name, picture, onPress }: EntryProps) => (
  <UIButton style={styles.entry} onPress={onPress}>
    <Text style={styles.entryName}>{I18n.t(name)}</Text>
    <Image source={picture} style={styles.entryPicture} />
  </UIButton>
);

const styles = StyleSheet.create({
  rules: { padding: 11 },
  entries: { flexDirection: 'row', gap: 8, marginTop: 12, marginHorizontal: 12 },
  entry: {
    ...Styles.between,
    flex: 1,
    gap: 8,
    minHeight: 72,
    padding: 12,
    borderRadius: 12,
    ...gradient('linear-gradient(135deg, #FFFFFF, #FFE7EC)'),
  },
  entryName: { flexShrink: 1, fontWeight: '600' },
  entryPicture: { width: 40, height: 40 },
});
