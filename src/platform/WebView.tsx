import { Component, createRef } from 'react';
import {
  type WebViewProps as NativeProps,
  WebView as NativeWebView,
  type WebViewNavigation,
} from 'react-native-webview';
import type { WebViewProps } from './WebViewProps';

/** The share that phones call loaded before the server has sent anything: a tenth, roughly rounded. */
const NOTHING = 0.11;

/** Shows a web page, which may run scripts and keep data of its own. */
export class WebView extends Component<WebViewProps> {
  private view = createRef<NativeWebView>();

  goBack = () => this.view.current?.goBack();
  post = (text: string) => this.view.current?.postMessage(text);

  render() {
    const { source, onShow, onFail, onMessage } = this.props;
    return (
      <NativeWebView
        ref={this.view}
        source={source}
        originWhitelist={['*']} // `_mayLoad` decides
        onShouldStartLoadWithRequest={this._mayLoad}
        onOpenWindow={({ nativeEvent }) => this._openHere(nativeEvent.targetUrl)}
        onNavigationStateChange={this._follow}
        onLoadProgress={({ nativeEvent }) => nativeEvent.progress > NOTHING && onShow?.()}
        onError={onFail}
        onHttpError={onFail}
        onRenderProcessGone={onFail}
        onContentProcessDidTerminate={onFail}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      />
    );
  }

  _follow = ({ loading, url, title, canGoBack }: WebViewNavigation) => {
    this.props.onVisit?.(url);
    if (!loading) this.props.onLoad?.({ address: url, title, canGoBack });
  };

  _mayLoad: NativeProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
    if (/^(https?|about):/.test(url) || isTopFrame === false) return true;
    this.props.onOtherLink?.(url);
    return false;
  };

  /** There is only this window. Without an answer of ours, Android would hand the link to any other application. */
  _openHere(url: string) {
    if (/^https?:/.test(url)) this.view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}`);
    else this.props.onOtherLink?.(url);
  }
}
