/*
 * Lists the notifications page by page and opens the one that is pressed. A press goes from the
 * cell to openMessage, which follows the link and, for an unread message, calls back once it is
 * marked, so that the list is renewed.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MessageApi, type MessageItem } from '@/app/messages/MessageApi';
import type { PageProps } from '@/app/navigation/Routes';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { MessageCell } from './MessageCell';
import { openMessage } from './openMessage';

/** All of the user's notifications. */
export class MessagePage extends Component<PageProps<'MessagePage'>> {
  /**
   * Gives _renew a hold on the list, which keeps the loaded messages itself.
   */
  private list = createRef<PagedList<MessageItem>>();

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('my.notification')} />
        <PagedList
          ref={this.list}
          api={MessageApi.list}
          navigation={this.props.navigation}
          emptyKind="no_message"
          placeholder={<RowPlaceholders />}
          renderItem={this._renderMessage}
        />
      </View>
    );
  }

  /**
   * A field rather than an inline arrow, so the list and the memoized cells get the same function
   * at each render.
   */
  _renderMessage = ({ item }: { item: MessageItem }) => <MessageCell message={item} onPress={this._open} />;

  _open = (message: MessageItem) => openMessage(message, this.props.navigation, this._renew);

  /**
   * The answer may come after the page has closed; the ref is null then, and nothing happens.
   */
  _renew = () => this.list.current?.renew();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
