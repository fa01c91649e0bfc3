import { Component, createRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Page } from '@/app/navigation/Routes';
import { secureAddress } from '@/app/tools/webAddress';
import { onBackKey } from '@/platform/backKey';
import { openAddress } from '@/platform/openAddress';
import { isOldAndroid } from '@/platform/phoneKind';
import { WebView } from '@/platform/WebView';
import type { WebPageState } from '@/platform/WebViewProps';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageSpinner } from './PageSpinner';

type Props = {
  /** '' when there is nothing to show. */
  address: string;
  /** Without one, the header takes the title of the first page that has any. */
  title?: string;
  /** Leaves the whole screen to the page, as long as there is one. */
  hideHeader?: boolean;
  renderRight?: ReactNode;
  /** Hears the address of every page that shows. */
  onVisit?: (address: string) => void;
  /** Only while the page is shown. */
  onMessage?: (text: string, address: string) => void;
  navigation: Page;
};

type State = { pageTitle: string; loaded: boolean; failed: boolean };

/** Where links may lead besides other pages: to TikTok, WhatsApp, LINE and the stores. */
const OTHER_APPS = /^(tiktok|snssdk1180|snssdk1233|whatsapp|line|market|itms-apps):/i;

/** A web page under the application's header. The back key leads back within it first. */
export class WebPage extends Component<Props, State> {
  state: State = { pageTitle: '', loaded: false, failed: !this.props.address };
  private view = createRef<WebView>();
  private current?: WebPageState;
  private hasBegun = false;
  private stopBackKey?: () => void;

  componentDidMount() {
    this.stopBackKey = onBackKey(this._goBackWithin);
  }

  componentWillUnmount() {
    this.stopBackKey?.();
  }

  render() {
    const { title, hideHeader, renderRight } = this.props;
    const { pageTitle, loaded, failed } = this.state;
    const heading = title || pageTitle;
    const hasHeader = failed || (!hideHeader && (!loaded || heading !== ''));
    return (
      <KeyboardAvoidingView enabled={isOldAndroid} behavior="padding" style={styles.page}>
        {hasHeader && <NavBar title={heading} renderRight={renderRight} />}
        <SafeAreaView edges={['bottom']} style={styles.body}>
          {failed ? this._renderFailure() : this._renderPage()}
          {!loaded && !failed && <PageSpinner onTimeout={this._giveUp} />}
        </SafeAreaView>
      </KeyboardAvoidingView>
    );
  }

  _renderPage() {
    const { address, navigation, onVisit, onMessage } = this.props;
    return (
      <WebView
        ref={this.view}
        source={{ uri: secureAddress(address) }}
        onVisit={onVisit}
        onShow={this._begin}
        onLoad={this._showPage}
        onFail={this._fail}
        onMessage={(...message) => navigation.isFocused() && onMessage?.(...message)}
        onOtherLink={(link) => navigation.isFocused() && OTHER_APPS.test(link) && openAddress(link).catch(() => {})}
      />
    );
  }

  _renderFailure() {
    if (!this.props.address) return <EmptyState />;
    return <EmptyState kind="load_failed" onButtonPress={this._tryAgain} />;
  }

  _begin = () => {
    this.hasBegun = true;
  };

  _showPage = (page: WebPageState) => {
    this.current = page;
    this.setState(({ pageTitle }) => ({ loaded: true, pageTitle: pageTitle || page.title }));
  };

  /** What has begun to show can be used, though a picture may never arrive. */
  _giveUp = () => {
    if (!this.hasBegun) this._fail();
  };

  _fail = () => this.setState({ failed: true });

  _tryAgain = () => {
    this.hasBegun = false;
    this.setState({ failed: false, loaded: false });
  };

  _goBackWithin = () => {
    const { address, navigation } = this.props;
    if (!this.current?.canGoBack || this.current.address === secureAddress(address) || !navigation.isFocused())
      return false;
    this.view.current?.goBack();
    return true;
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1 },
});
