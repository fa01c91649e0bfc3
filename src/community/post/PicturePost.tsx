import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Showable } from '@/app/navigation/whenShown';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { AuthorRow } from '../AuthorRow';
import type { SocialNews } from '../records';
import { openCommentSheet } from './CommentSheet';
import { CommentThread } from './CommentThread';
import type { Conversation } from './Conversation';
import { ConversationRow } from './ConversationRow';
import { PictureGallery } from './PictureGallery';
import { PostBar } from './PostBar';
import { PostBack, PostMore } from './PostButtons';
import { PostText } from './PostText';
import { openPostMenu } from './postMenu';
import { ThreadFoot } from './ThreadFoot';

export type PostProps = {
  /** At first what the list knew of it. */
  post: SocialNews;
  /** The tip that it belongs to, or -1. */
  taskId?: number;
  /** A comment that the user had begun before the sign-in. */
  draft?: string;
  navigation: Showable;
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
    const { post } = this.props;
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
          renderRight={(color) =>
            UserModel.isLogin && <PostMore plain={color !== Colors.white} onPress={this._openMenu} />
          }
        />
      </View>
    );
  }

  _renderConversation = ({ item }: { item: Conversation }) => (
    <ConversationRow thread={this.thread} conversation={item} forUsers />
  );

  _openMenu = () => {
    const { post, taskId, navigation: page } = this.props;
    openPostMenu({ post, taskId, page });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  author: { padding: 16 },
});
