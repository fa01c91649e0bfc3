import { reaction } from 'mobx';
import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage } from '@/app/navigation/Routes';
import { type Showable, whenShown } from '@/app/navigation/whenShown';
import { Modal } from '@/ui/overlays/Modal';
import { LoginHelper } from './LoginHelper';
import { UserModel } from './UserModel';

type Page = { navigation: Showable; route: OpenPage };

/**
 * A page that only a user can see, as the routes say it: `AddrList: forUser(() => AddrList)`. Guests sign in first. Whose
 * session ends there finds the page again after the next sign-in, with all that was typed.
 */
export function forUser<Props extends Page>(getPage: () => ComponentType<Props>) {
  const PageOfUser = (props: Props) => {
    const OwnPage = getPage();
    return (
      <UserOnly page={props}>
        <OwnPage {...props} />
      </UserOnly>
    );
  };
  return () => PageOfUser;
}

class UserOnly extends Component<{ page: Page; children: ReactNode }> {
  state = { beginnings: 1 };
  private wasTouched = false;
  private readonly owner = UserModel.isLogin ? UserModel.userInfo.userId : undefined;
  private hasAsked = false;
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    this.stopListening = [
      whenShown(this.props.page.navigation, this._check),
      AppEventBus.register('sessionEnded', this._check).remove,
      reaction(() => UserModel.userInfo.userId, this._beginAnew),
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    if (!this.owner) return null;
    return (
      <View key={this.state.beginnings} style={styles.page} onStartShouldSetResponderCapture={this._noticeTouch}>
        {this.props.children}
      </View>
    );
  }

  _noticeTouch = () => {
    this.wasTouched = true;
    return false; // whatever was touched takes it
  };

  _check = () => {
    const { navigation, route } = this.props.page;
    if (UserModel.isLogin) this.hasAsked = false;
    else if (navigation.isFocused()) this._askToSignIn(route);
  };

  /** What the user hadn't touched when the session ended had no answer yet. It asks again before they are back. */
  _beginAnew = (userId?: number) => {
    if (userId === this.owner && !this.wasTouched) this.setState({ beginnings: this.state.beginnings + 1 });
  };

  _askToSignIn(next: OpenPage) {
    if (this.hasAsked) return NavigationService.backHome(); // whoever closes the sign-in has nothing to see here
    this.hasAsked = true;
    Modal.hide();
    if (this.owner) NavigationService.navigate('TiktokLoginPage');
    else if (LoginHelper.isAsking()) NavigationService.returnTo('TiktokLoginPage', { next });
    else NavigationService.replace('TiktokLoginPage', { next });
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
