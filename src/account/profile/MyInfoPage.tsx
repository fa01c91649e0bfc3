/*
 * Puts the profile together from its cards and keeps what they show in one ProfileParts, which is
 * replaced whenever the session's token changes. Pulling the page down loads the parts again. The
 * scroll offset is shared with the bar on top, which fades in by it. Whether the theme is black
 * decides the colours, handed down through Look, and which of the cards appear.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { VersionText } from '@/account/setting/VersionText';
import { AppModel } from '@/app/AppModel';
import type { PageProps } from '@/app/navigation/Routes';
import { sharesWithMarbel, themeIsBlack } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { Look, lookOf } from '@/ui/Look';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Sky } from '@/ui/Sky';
import { Styles } from '@/ui/Styles';
import { WhiteStatusBar } from '@/ui/WhiteStatusBar';
import { Balances } from './cards/Balances';
import { LeaderCard } from './cards/LeaderCard';
import { MarbelBanner } from './cards/MarbelBanner';
import { Offers } from './cards/Offers';
import { UserInfoView } from './header/UserInfoView';
import { Menu } from './Menu';
import { News } from './News';
import { ProfileParts } from './ProfileParts';
import { TopBar } from './TopBar';
import { TeamCard } from './team/TeamCard';

/** Below the header, on any phone. */
const SPINNER_TOP = 80;

/** The profile: who the user is, what they own, and the ways to everything about them. */
@observer
export class MyInfoPage extends Component<PageProps<'my'>> {
  /**
   * In the state, so that replacing the object draws the page again; changes inside it are seen
   * through MobX.
   */
  state = { parts: new ProfileParts() };
  private scrolled = new ScrollOffset();
  /**
   * Holds the function that ends the reaction, for the unmounting.
   */
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    // A reaction doesn't run for the token it starts with, only for later changes. _load has to be
    // the callback of setState: before that, this.state still holds the former parts, and the
    // answers would fill those. After a sign-out load returns at once, so the new parts stay
    // empty.
    this.stopListening = [
      // Nobody sees what the page knew of the user before them.
      reaction(
        () => UserModel.token,
        () => this.setState({ parts: new ProfileParts() }, this._load),
      ),
    ];
  }

  /**
   * Without this the reaction would outlive the page, and call setState on it at the next change
   * of token.
   */
  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  /**
   * TopBar stands outside the scroll view and after it, so it stays in place and is drawn over the
   * content. It is still inside Look, which gives it its colours.
   */
  render() {
    const { parts } = this.state;
    const isDark = themeIsBlack();
    const look = lookOf(isDark);
    return (
      <Look value={look}>
        <View style={[styles.page, { backgroundColor: look.page }]}>
          <this.scrolled.renderScroll
            showsVerticalScrollIndicator={false}
            refreshControl={
              <PullToRefresh
                navigation={this.props.navigation}
                onRefresh={this._load}
                tintColor={look.faintText}
                progressViewOffset={SPINNER_TOP}
              />
            }
          >
            {this._renderContent(isDark)}
          </this.scrolled.renderScroll>
          <TopBar scrolled={this.scrolled.value} hasUnread={parts.unreadCount > 0} />
        </View>
      </Look>
    );
  }

  /**
   * The black theme adds the sky and the white status bar and shows the team's card; otherwise the
   * leader's card takes that place. The banner needs the black theme and, besides, a boss status
   * or sharing with Marbel. Balances are left out during a review, and news for guests.
   */
  _renderContent(isDark: boolean) {
    const { parts } = this.state;
    const { navigation } = this.props;
    return (
      <>
        {isDark && <WhiteStatusBar />}
        {isDark && <Sky color="dark" />}
        <HeaderSpace />
        <View style={styles.content}>
          {UserModel.isLogin && <News lines={parts.news} />}
          <UserInfoView />
          {isDark ? <TeamCard parts={parts} page={navigation} /> : <LeaderCard parts={parts} page={navigation} />}
          {!AppModel.reviewing && <Balances />}
          {isDark && (UserModel.userInfo.bossStatus || sharesWithMarbel()) && <MarbelBanner />}
          <Offers />
          <Menu />
          <VersionText style={styles.version} />
        </View>
      </>
    );
  }

  /**
   * Reads the parts when called, so a pull after a change of user fills the new ones. The promise
   * of load is passed on to the caller.
   */
  _load = () => this.state.parts.load(this.props.navigation);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...Styles.column, gap: 12, paddingBottom: 24 },
  version: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_999 },
});
