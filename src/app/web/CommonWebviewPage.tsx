/*
 * Shows a web page and carries out what it asks for. The address from the route gets the session
 * added if the page qualifies, and goes to `WebPage`. Messages come back through `_act`, which
 * reads them and then signs in, opens something, goes back or shares. The share button in the
 * header appears only after a message has put its link into the state.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { LoginHelper } from '@/app/session/LoginHelper';
import { ofUser } from '@/app/session/ofUser';
import { UserModel } from '@/app/session/UserModel';
import { createShortUrl } from '@/app/share/createShortUrl';
import { openShare, shareLink } from '@/app/share/openShare';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { asDecodedText, asText } from '@/app/tools/untrusted';
import { withQuery } from '@/app/tools/webAddress';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { encodedPage, isAdminPage } from './adminPages';
import { encryptWithAES } from './encryptWithAES';
import { WebPage } from './WebPage';
import { openRedirect, readMessage } from './webMessage';

/** A web page that acts for the user: it learns the session, and asks for pages, links and the share sheet. */
@observer
export class CommonWebviewPage extends Component<PageProps<'CommonWebviewPage'>> {
  state = { showShare: false, shareUrl: '', shareTitle: '' };
  /**
   * Worked out through `ofUser`, since the address depends on who is signed in.
   */
  private address = ofUser(() => withSession(encodedPage(this.props.route.params?.url)));

  render() {
    const { navigation, route } = this.props;
    const title = asDecodedText(route.params?.title);
    // The address is also the key, so a changed address builds a new `WebPage` instead of updating
    // the old one. Without a title the header is hidden.
    return (
      <WebPage
        key={this.address()}
        address={this.address()}
        title={title}
        hideHeader={!title}
        renderRight={this._renderShare()}
        navigation={navigation}
        onMessage={this._act}
      />
    );
  }

  _renderShare() {
    const { showShare, shareUrl, shareTitle } = this.state;
    if (!showShare) return null;
    return (
      <UIButtonWithImage
        source={require('@/res/good/product_share.png')}
        tintColor={Colors.black_1A1A1A}
        label={I18n.t('spoken.share')}
        btnStyle={styles.share}
        onPress={() => shareLink(shareTitle, shareUrl)}
      />
    );
  }

  /**
   * An arrow function, so that `this` still holds when `WebPage` calls it. The message is read
   * together with the address it came with.
   */
  _act = async (text: string, address: string) => {
    const message = readMessage(text, address);
    const { actionType, tiktokScheme, showShare } = message;
    const shareUrl = asText(message.shareUrl);
    const shareTitle = asText(message.shareTitle) ?? '';

    // The numbers are compared strictly: an `actionType` that is the text "0" matches nothing
    // here, and unknown numbers do nothing.
    if (actionType === 0) LoginHelper.signInHere();
    if (actionType === 1) TikTokHelper.openTiktokAppSchema(String(tiktokScheme));
    if (actionType === 2) openRedirect(message);
    if (actionType === 3) NavigationService.goBack();
    // The short link is awaited before the state changes, so the button never appears without its
    // link. Only a real `true` shows it. Hiding it needs a `shareUrl` too, because without one the
    // state stays as it is.
    if (actionType === 4 && shareUrl)
      this.setState({ showShare: showShare === true, shareUrl: await createShortUrl(shareUrl), shareTitle });
    if (actionType === 5 && shareUrl) openShare(shareTitle, shareUrl);
  };
}

/** Tells a page of ours who the user is, in a way that only its server can read. */
function withSession(address: string) {
  // The token is added only for a signed-in user on an admin page; other addresses pass through
  // unchanged.
  if (!UserModel.isLogin || !isAdminPage(address)) return address;
  // `withQuery` joins it with "&" if the address already has a query, otherwise with "?".
  return withQuery(address, `token=${encryptWithAES(UserModel.token, process.env.EXPO_PUBLIC_WEB_TOKEN_PASSPHRASE)}`);
}

const styles = StyleSheet.create({
  share: { padding: 10 },
});
