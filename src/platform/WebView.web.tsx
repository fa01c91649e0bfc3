import { Component, createRef } from 'react';
import type { WebViewProps } from './WebViewProps';

/**
 * Shows a web page in a frame. A browser says nothing of another server's page, so the sample server's pages post what
 * a phone would know: their `address` and `title`, or the `link` into another application that the user has pressed.
 */
export class WebView extends Component<WebViewProps> {
  private frame = createRef<HTMLIFrameElement>();
  private title = '';
  private visited: string[] = [];

  /** The page before tells its address again. */
  goBack = () => {
    const [before = ''] = this.visited.splice(-2);
    this.frame.current?.contentWindow?.location.replace(before);
  };

  post = (text: string) => this.frame.current?.contentWindow?.postMessage(text, '*');

  componentDidMount() {
    addEventListener('message', this._hear);
    this._findFailure();
  }

  componentWillUnmount() {
    removeEventListener('message', this._hear);
  }

  render() {
    const { source } = this.props;
    const isText = 'html' in source; // it would lie on our own server, and must not see what we keep there
    return (
      <iframe
        ref={this.frame}
        title="Web"
        src={isText ? undefined : source.uri}
        srcDoc={isText ? source.html : undefined}
        sandbox={`allow-scripts allow-forms ${isText ? '' : 'allow-same-origin'}`}
        style={{ flex: 1, border: 0 }}
        onLoad={this._load}
      />
    );
  }

  _load = () => {
    const { title, visited } = this;
    this.props.onLoad?.({ title, address: visited.at(-1) ?? '', canGoBack: visited.length > 1 });
  };

  _hear = ({ source, origin, data }: MessageEvent) => {
    const { onMessage, onOtherLink, onVisit, onShow } = this.props;
    if (source !== this.frame.current?.contentWindow) return;
    if (typeof data === 'string') onMessage?.(data, origin);
    if (data?.link) onOtherLink?.(data.link);
    if (!data?.address?.startsWith(`${origin}/`)) return; // it can only speak for itself
    this.title = data.title;
    this.visited.push(data.address);
    onVisit?.(data.address);
    onShow?.();
  };

  /** A frame keeps its errors to itself. Other requests for the page find them. */
  async _findFailure() {
    const { source, onFail } = this.props;
    if (!('uri' in source)) return;
    const ask = (mode: RequestMode) => fetch(source.uri, { method: 'HEAD', mode });
    const isThere = ask('cors').then(({ ok }) => ok);
    // A server may refuse our question and still have the page.
    const answers = () => ask('no-cors').then(() => true);
    if (!(await isThere.catch(answers).catch(() => false))) onFail?.();
  }
}
