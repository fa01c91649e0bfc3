import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { AuthorRow } from '../AuthorRow';
import { openCommentSheet } from './CommentSheet';
import { CommentThread } from './CommentThread';
import type { Conversation } from './Conversation';
import { ConversationRow } from './ConversationRow';
import type { OpenPost } from './getNavAction';
import { PictureGallery } from './PictureGallery';
import { PostBar } from './PostBar';
import { PostBack, PostMore } from './PostButtons';
import { PostText } from './PostText';
import { ThreadFoot } from './ThreadFoot';

export type PostProps = OpenPost & {
  /** A comment that the user had begun before the sign-in. */
  draft?: string;
};

/** A post with pictures, and its comments. */
@observer
export class PicturePost extends Component<PostProps> {
  private thread = new CommentThread(this.props.post, this.props.draft);
  private scrolled = new ScrollOffset();

  componentDidMount() {
    this.thread.pager.refresh();
  }

  render() {
    const { post, taskId, navigation } = this.props;
    const { items, next } = this.thread.pager;
    return (
      <View style={styles.page}>
        <FlashList
          data={items}
          keyExtractor={({ comment }) => String(comment.id)}
          renderItem={this._renderConversation}
          ListHeaderComponent={
            <>
              <PictureGallery post={post} />
              <AuthorRow post={post} style={styles.author} />
              <PostText post={post} />
            </>
          }
          ListFooterComponent={<ThreadFoot thread={this.thread} />}
          onEndReached={next}
          maintainVisibleContentPosition={{ disabled: true }} // a new comment comes first, and moves nothing above it
          showsVerticalScrollIndicator={false}
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <PostBar post={post} onWrite={() => openCommentSheet(this.thread)} />
        <PictureBar
          scrolled={this.scrolled.value}
          fade={[0, 100]}
          pictureBack={<PostBack />}
          renderRight={(color) => (
            <PostMore post={post} taskId={taskId} navigation={navigation} plain={color !== Colors.white} />
          )}
        />
      </View>
    );
  }

  _renderConversation = ({ item }: { item: Conversation }) => (
    <ConversationRow thread={this.thread} conversation={item} forUsers />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  author: { padding: 16 },
});
