/*
 * Leads the user from an explanation of the invitation to sharing their code, with leaderboards
 * below. Session state from UserModel decides the top picture, where the "learn more" button goes
 * and whether the code is shown. The page itself keeps only the index of the chosen board; the
 * rows live in the shared leaderboards. Choosing, retrying and refreshing all end in _loadBoard.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { succeeds } from '@/app/requests/succeeds';
import { updateUserInfo } from '@/app/session/refreshUser';
import { hasLeader, isTopRole, sharesWithMarbel } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Styles } from '@/ui/Styles';
import { shareMyCode } from '../shareMyCode';
import { InviteCodeRow } from './InviteCodeRow';
import { LeaderboardView } from './LeaderboardView';
import { leaderboards } from './leaderboards';

/** Invites friends to Vantaro, and shows who has done so before. */
@observer
export class InvitePage extends Component<PageProps<'InvitePage'>> {
  /**
   * An index into leaderboards, so the first one is chosen at the start.
   */
  state = { board: 0 };

  render() {
    const { board } = this.state;
    // Read from the model inside render, so the observer redraws the page upon a login or a change
    // of role.
    const { isLogin, userInfo } = UserModel;
    // Login is asked first, so a signed-out visitor gets the general picture and link whatever the
    // stored user info says.
    const isOfMarbel = isLogin && (userInfo.bossStatus || sharesWithMarbel());
    return (
      <View style={styles.page}>
        <NavBar title="" hideBottomLine style={styles.bar} />
        <PageScroll
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
          contentContainerStyle={styles.content}
        >
          <Image source={countryPicture(isOfMarbel ? 'marbelInvite' : 'inviteTop')} style={styles.top} />
          <MainButton
            outlined
            title={I18n.t('invite.learnMore')}
            onPress={() =>
              isOfMarbel
                ? NavigationService.navigate('MarbelIntroductionPage', { isBoss: !!userInfo.bossStatus })
                : NavigationService.navigate('TeamIncomePage')
            }
          />
          {isLogin && (userInfo.bossStatus || isTopRole() || hasLeader()) && <InviteCodeRow code={userInfo.account} />}
          <Image {...countryPicture('mid')} style={styles.steps} />
          <MainButton title={I18n.t('invite.inviteNow')} onPress={() => shareMyCode(this.props.navigation)} />
          <LeaderboardView board={board} onChoose={this._choose} onTryAgain={this._loadBoard} />
        </PageScroll>
      </View>
    );
  }

  /**
   * Loads in the callback of setState, because _loadBoard reads the index from the state. Called
   * right after setState, it could still load the board chosen before.
   */
  _choose = (board: number) => this.setState({ board }, this._loadBoard);

  /**
   * An index without a board gives undefined; Promise.resolve turns that into a promise, so
   * succeeds gets one in either case.
   */
  _loadBoard = () => succeeds(Promise.resolve(leaderboards[this.state.board]?.rows.load()));

  /**
   * Both run side by side. For a signed-out visitor the first entry is plain false, which
   * Promise.all takes as done, so only the board is loaded.
   */
  _load = () => Promise.all([UserModel.isLogin && updateUserInfo(), this._loadBoard()]);
}

/**
 * The ratios are width by height: at 351 wide the top picture is 191 high and the steps 99. Both
 * scale with the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradient('linear-gradient(#FFD3DC, #FFF3F5 60%)') },
  bar: { backgroundColor: Colors.clear },
  content: { ...Styles.column, gap: 16, paddingHorizontal: 16 },
  top: { width: '100%', height: 'auto', aspectRatio: 351 / 191 },
  steps: { width: '100%', height: 'auto', aspectRatio: 351 / 99 },
});
