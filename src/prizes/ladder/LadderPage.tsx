/*
 * Shows a banner and the levels of the ladder, with pulling down to load them again. The
 * remembered ladder ties the parts together: _load fills it, LevelCards reads it, and playLevel
 * gets it along with the entry that was pressed. A level is played once the user has a TikTok
 * name.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { loadParts } from '@/app/requests/loadParts';
import { Remembered } from '@/app/requests/Remembered';
import { askForTiktokName } from '@/app/session/checkTiktokName';
import { UserModel } from '@/app/session/UserModel';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Styles } from '@/ui/Styles';
import { LevelCards } from './LevelCards';
import type { LadderEntry } from './ladder';
import { loadLadder } from './loadLadder';
import { playLevel } from './playLevel';

/** The ladder of prizes: which levels there are, and how far the user has climbed. */
@observer
export class LadderPage extends Component<PageProps<'LadderPage'>> {
  /**
   * RoomInvitationPage remembers its ladder under the same 'user' and 'ladder', so both pages have
   * to keep the same loader.
   */
  private ladder = new Remembered('user', 'ladder', loadLadder);

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('active.inviteHall.navTitle')} hideBottomLine />
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
        >
          <Image source={require('@/res/activity/act_banner.png')} style={styles.banner} />
          <LevelCards ladder={this.ladder} onPress={this._play} onTryAgain={this._load} />
        </PageScroll>
      </View>
    );
  }

  _load = () => loadParts(this.props.navigation, this.ladder);

  /**
   * Without a TikTok name the press ends in the question for it. The entry isn't handed on, so
   * nothing here plays the level afterwards.
   */
  _play = (entry: LadderEntry) => {
    if (UserModel.userInfo.tiktok) playLevel(entry, this.props, this.ladder);
    else askForTiktokName(true);
  };
}

/**
 * The undefined height overrides the one that React Native takes from a bundled picture. With it
 * gone, the width and the aspectRatio decide.
 */
const styles = StyleSheet.create({
  page: { gap: 12 },
  banner: { width: '100%', height: undefined, aspectRatio: 375 / 170 },
});
