/*
 * Sends numbers to a web page made from a local HTML text and shows what the page answers. A press
 * goes through the ref to the view's `post`; a message from the page comes back through
 * `onMessage` into the state and is drawn in red. Each new message replaces the one before.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/app/navigation/Routes';
import { WebView } from '@/platform/WebView';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { testPage } from './testPage';

/** Tries out the messages between the application and a web page. */
export class TestWebViewPage extends Component<PageProps<'TestWebViewPage'>> {
  state = { received: '' };
  private view = createRef<WebView>();
  /**
   * Kept out of the state, because counting alone needs no new render.
   */
  private counter = 0;

  render() {
    return (
      <View style={styles.page}>
        <NavBar title="webview通信" />
        <View style={styles.top}>
          <UIButtonWithSingleText text="发送数据到webview" textStyle={styles.send} onPress={this._send} />
          <Text style={styles.received}>{this.state.received}</Text>
        </View>
        <WebView ref={this.view} source={{ html: testPage }} onMessage={(received) => this.setState({ received })} />
      </View>
    );
  }

  /**
   * Counts before it sends, so the first message is "1". Without a mounted view the optional call
   * skips its argument too, and the counter stays.
   */
  _send = () => this.view.current?.post(String(++this.counter));
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  top: { alignItems: 'flex-start', gap: 12, padding: 20 },
  send: { color: 'green' },
  received: { color: 'red' },
});
