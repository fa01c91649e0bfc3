/*
 * Runs the chores of a start when the home page mounts, then looks for an icon and a greeting.
 * Listeners are set up first, the user's record is awaited next, and the greeting comes last.
 * Later presses on the tab check for an update and choose the icon anew, but greet nobody again.
 * The icon is the only state that is drawn.
 */
import { reaction } from 'mobx';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { noticeLevelUp } from '@/account/level/levelUp';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { getISInfo, updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { checkAppUpdate } from '@/app/update/checkAppUpdate';
import { resumePost } from '@/community/publish/resumePost';
import { UIButton } from '@/ui/buttons/UIButton';
import { Picture } from '@/ui/display/Picture';
import type { AppDialogItem } from '../records';
import { countShowing, findDialog } from './dialogs';
import { greet } from './greet';
import { listenForInvitations } from './invitation';
import { loadContacts } from './loadContacts';
import { openDialog } from './openDialog';

type State = { icon?: AppDialogItem };

/** Receives the user on the home page: with greetings, and with an icon that floats over the products. */
export class Welcome extends Component<Pick<PageProps<'home'>, 'navigation'>, State> {
  state: State = {};
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    // Set up before _start, so that a record fetched there is already watched. The reaction
    // doesn't run for the record present now, only for later changes.
    this.stopListening = [
      this.props.navigation.addListener('tabPress', this._lookForNews),
      reaction(() => UserModel.userInfo, noticeLevelUp), // whoever has asked for the record
    ];
    // Registers once for the whole run and isn't undone at unmount, so invitations are still taken
    // when this component is gone.
    listenForInvitations();
    this._start();
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { icon } = this.state;
    if (!icon) return null;
    return (
      <UIButton accessibilityLabel={I18n.t('spoken.activity')} style={styles.icon} onPress={() => this._open(icon)}>
        <Picture url={icon.img} style={styles.picture} />
      </UIButton>
    );
  }

  async _start() {
    resumePost(this.props.navigation);
    if (!AppModel.hasCallVersionApi) checkAppUpdate();
    // Awaited because the greetings below depend on who the user is, such as their role in the
    // team. The calls after it are started without waiting for one another.
    if (UserModel.isLogin) await updateUserInfo();
    loadContacts();
    if (UserModel.isLogin) getISInfo();
    this._showIcon();
    greet(this.props.navigation);
  }

  _lookForNews = () => {
    checkAppUpdate();
    this._showIcon();
  };

  async _showIcon() {
    const icon = await findDialog('icon');
    // Each look counts as a showing, a press on the tab included. An icon with a showCount of 1
    // appears at the start and gives way at the next press.
    if (icon) countShowing('icon', icon);
    // Set even when nothing was found, which removes an icon that has been used up.
    this.setState({ icon });
  }

  _open = (icon: AppDialogItem) => openDialog('icon', icon, this.props.navigation);
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 0, bottom: 100 },
  picture: { width: 72, height: 72, backgroundColor: 'transparent' },
});
