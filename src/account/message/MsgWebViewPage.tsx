/*
 * Opens a notification's address in a web view and acts on what the web page sends back. The
 * address from the route gets the user's token and name if it is an admin page, and goes unchanged
 * otherwise. Messages from the page arrive in _act, which either offers a product for the showcase
 * or opens another page.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { checkTiktokName } from '@/app/session/checkTiktokName';
import { ofUser } from '@/app/session/ofUser';
import { UserModel } from '@/app/session/UserModel';
import { copy } from '@/app/share/copy';
import { asDecodedText, asText } from '@/app/tools/untrusted';
import { getWebCountryLang, withQuery } from '@/app/tools/webAddress';
import { encodedPage, isAdminPage } from '@/app/web/adminPages';
import { WebPage } from '@/app/web/WebPage';
import { openRedirect, readMessage } from '@/app/web/webMessage';
import { ProductApi } from '@/products/ProductApi';
import { ShowcaseSheet } from '@/products/showcase/ShowcaseSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';

/** What a notification leads to: a web page for the signed-in user, which offers products and other pages. */
@observer
export class MsgWebViewPage extends Component<PageProps<'MsgWebViewPage'>> {
  /**
   * Kept as a function and called in render, so the address is asked for again at each render.
   */
  private address = ofUser(() => withUser(encodedPage(this.props.route.params?.url)));

  /**
   * The address is the key too: when it changes, React drops the old web view and mounts a new one
   * instead of reusing it.
   */
  render() {
    const { navigation, route } = this.props;
    return (
      <WebPage
        key={this.address()}
        address={this.address()}
        title={asDecodedText(route.params?.title) ?? I18n.t('my.notification')}
        navigation={navigation}
        onMessage={this._act}
      />
    );
  }

  /**
   * Types are compared strictly, so a message with another type, or with "0" as text, does
   * nothing.
   */
  _act = (text: string, address: string) => {
    const message = readMessage(text, address);
    if (message.actionType === 0) this._addToShowcase(asText(message.productLink), message.id);
    if (message.actionType === 1) openRedirect(message);
  };

  /** The product's number goes on as it came. */
  _addToShowcase(productLink?: string, id?: unknown) {
    // Without a link, a readable id or a passed name check, nothing is copied or shown. asText
    // only tests the id here; the report below sends the original value.
    if (!productLink || !asText(id) || !checkTiktokName()) return;
    copy(productLink, false);
    // Handed to the sheet uncalled, so showing the sheet reports nothing by itself.
    const report = () => ProductApi.reportFound({ id: id as string | number });
    PageOverlay.show(<ShowcaseSheet linkUrl={productLink} reports={[report]} />);
  }
}

/** Tells a page of ours who the user is. */
function withUser(address: string) {
  // This check comes before the token is read: an address that fails it never gets the token.
  if (!isAdminPage(address)) return address;
  const { token, userInfo } = UserModel;
  // Encoding keeps a name such as "a&b" one value, as "a%26b"; a missing name is sent empty.
  const query = `token=${encodeURIComponent(token)}&name=${encodeURIComponent(userInfo.tiktok ?? '')}`;
  return withQuery(address, query + getWebCountryLang());
}
