export type WebPageState = { address: string; title: string; canGoBack: boolean };

export type WebViewProps = {
  /** A web page's address, or its text. */
  source: { uri: string } | { html: string };
  /** A page is about to show: the first one, or another that it has led to. */
  onVisit?: (address: string) => void;
  /** Something of a page has come, though pictures may be missing. Comes again while it loads. */
  onShow?: () => void;
  /** It has loaded. */
  onLoad?: (page: WebPageState) => void;
  /** It can't be had, or is no longer there: phones take memory back while the user is in another application. */
  onFail?: () => void;
  /** A page has posted a text. `address` is where the page lies, or just its server. */
  onMessage?: (text: string, address: string) => void;
  /** The user has pressed a link that leads to no web page. */
  onOtherLink?: (address: string) => void;
};
