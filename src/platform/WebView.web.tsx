import { Component, createRef } from 'react';
import type { WebViewProps } from './WebViewProps';

/**
 * Shows a web page in a frame. A browser tells us nothing of another server's page, so the sample server's pages
 * post what a phone would know: `{ address, title }`. Its back button leads back within the frame by itself.
 */
export class WebView extends Component<WebViewProps> {
  private frame = createRef<HTMLIFrameElement>();
  private page = { address: '', title: '' };

  goBack = () => {};
  post = (text: string) => this.frame.current?.contentWindow?.postMessage(text, '*');

  componentDidMount() {
    addEventListener('message', this._hear);
    this._findFailure();
  }

  componentWillUnmount() {
    removeEventListener('message', this._hear);
  }

  render() {
    const { source, onLoad } = this.props;
    const isText = 'html' in source; // it would lie on our own server, and must not see what we keep there
    return (
      <iframe
        ref={this.frame}
        title="Web"
        src={isText ? undefined : source.uri}
        srcDoc={isText ? source.html : undefined}
        sandbox={`allow-scripts allow-forms ${isText ? '' : 'allow-same-origin'}`}
        style={{ flex: 1, border: 0 }}
        onLoad={() => onLoad?.({ ...this.page, canGoBack: false })}
      />
    );
  }

  _hear = ({ source, origin, data }: MessageEvent) => {
    if (source !== this.frame.current?.contentWindow) return;
    if (typeof data === 'string') this.props.onMessage?.(data, origin);
    else this.page = data;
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
