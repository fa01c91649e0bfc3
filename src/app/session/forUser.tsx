import { Component, type ComponentType, type ReactNode } from 'react';
import { AppEventBus } from '@/app/events/AppEventBus';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage } from '@/app/navigation/Routes';
import { type Showable, whenShown } from '@/app/navigation/whenShown';
import { Modal } from '@/ui/overlays/Modal';
import { UserModel } from './UserModel';

type Page = { navigation: Showable; route: OpenPage };

/**
 * A page that only a user can see, as the routes say it: `AddrList: forUser(() => AddrList)`. Guests sign in first. If the
 * session ends meanwhile, its user finds the page as it was after the next sign-in.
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
  private readonly owner = UserModel.isLogin ? UserModel.userInfo.userId : undefined;
  private hasAsked = false;
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    this.stopListening = [
      whenShown(this.props.page.navigation, this._check),
      AppEventBus.register('sessionEnded', this._check).remove,
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    return this.owner && this.props.children;
  }

  _check = () => {
    const { navigation, route } = this.props.page;
    if (UserModel.isLogin) this.hasAsked = false;
    else if (navigation.isFocused()) this._askToSignIn(route);
  };

  _askToSignIn(next: OpenPage) {
    if (this.hasAsked) return NavigationService.backHome(); // whoever closes the sign-in has nothing to see here
    this.hasAsked = true;
    Modal.hide();
    if (this.owner) NavigationService.navigate('login', { owner: this.owner });
    else NavigationService.replace('login', { next });
  }
}
