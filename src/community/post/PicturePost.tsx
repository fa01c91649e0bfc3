/*
 * Puts together the page of a post with pictures: gallery, author and text scroll as the header of
 * the comment list, while the foot bar and the top bar stay in place. One thread serves both the
 * list and the comment sheet that the foot bar opens. One scroll offset links the list to the top
 * bar.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { AuthorRow } from '../AuthorRow';
import { openCommentSheet } from './CommentSheet';
import { CommentThread } from './CommentThread';
import type { OpenPost } from './OpenPost';
import { PictureGallery } from './PictureGallery';
import { PostBar } from './PostBar';
import { PostBack, PostMore } from './PostButtons';
import { PostText } from './PostText';
import { ThreadList } from './ThreadList';

/** A post with pictures, and its comments. */
export class PicturePost extends Component<OpenPost> {
  /**
   * Made once for each mounted page. When PostPage hands down a newer copy of the post, the header
   * is drawn again, but the loaded comments stay and the thread keeps the post it began with.
   */
  private thread = new CommentThread(this.props.post, this.props.navigation);
  /**
   * The list scrolls through its renderScroll and the top bar gets its value, so both must use
   * this one object.
   */
  private scrolled = new ScrollOffset();

  render() {
    const { post } = this.props;
    return (
      <View style={styles.page}>
        <ThreadList
          thread={this.thread}
          forUsers
          ListHeaderComponent={
            <>
              <PictureGallery post={post} />
              <AuthorRow post={post} style={styles.author} />
              <PostText post={post} />
            </>
          }
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <PostBar post={post} onWrite={() => openCommentSheet(this.thread)} />
        <PictureBar
          scrolled={this.scrolled.value}
          fade={[0, 100]}
          pictureBack={<PostBack />}
          renderRight={(color) => <PostMore {...this.props} plain={color !== Colors.white} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  author: {
    marginTop: -1, // no black line above it, where the phone's pixels don't meet the points
    padding: 16,
    backgroundColor: Colors.white,
  },
});
