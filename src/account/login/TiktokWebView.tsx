/*
 * Opens the authorization address and watches the addresses that the web page visits until one
 * belongs to the admin host. The code in it goes to the function that came with the route.
 */
import { Component } from 'react';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { authorizationAddress, codeIn, secretText } from '@/app/tiktok/authorization';
import { asFunction } from '@/app/tools/untrusted';
import { isAdminPage } from '@/app/web/adminPages';
import { WebPage } from '@/app/web/WebPage';

/** TikTok's web page, which asks the creator and then returns to the admin host with a code. */
export class TiktokWebView extends Component<PageProps<'TiktokWebView'>> {
  private redirectUri = ApiEnvironment.getAdminHost();
  /**
   * Made once for each page, because the address and the later `codeIn` must use the same one,
   * however often the page renders.
   */
  private secret = secretText();
  private done = false;

  render() {
    const address = authorizationAddress(this.redirectUri, this.secret);
    return (
      <WebPage
        address={address}
        title={I18n.t('vantaro')}
        navigation={this.props.navigation}
        onVisit={this._takeCode}
        onMessage={(text) => text === 'close' && NavigationService.goBack()}
      />
    );
  }

  /**
   * The first admin address counts and later ones are ignored. The flag is set before anything
   * else happens, and this page is left before the callback runs.
   */
  _takeCode = (address: string) => {
    if (this.done || !isAdminPage(address)) return;
    this.done = true;
    NavigationService.goBack();
    asFunction(this.props.route.params?.loginWithWeb)?.(codeIn(address, this.secret), this.redirectUri);
  };
}
