export type WebPageState = { address: string; title: string; canGoBack: boolean };

export type WebViewProps = {
  /** A web page's address, or its text. */
  source: { uri: string } | { html: string };
  /** A page is about to show: the first one, or another that it has led to. */
  onVisit?: (address: string) => void;
  /** It has loaded. */
  onLoad?: (page: WebPageState) => void;
  onFail?: () => void;
  /** A page has posted a text. `address` is where the page lies, or just its server. */
  onMessage?: (text: string, address: string) => void;
  /** The user has pressed a link that leads to no web page. */
  onOtherLink?: (address: string) => void;
};
