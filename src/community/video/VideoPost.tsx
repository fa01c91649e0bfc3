import type { FlashListRef } from '@shopify/flash-list';
import { Component, createRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Size } from '@/platform/Size';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { NavBar } from '@/ui/NavBar';
import { openCommentSheet } from '../post/CommentSheet';
import { CommentThread } from '../post/CommentThread';
import type { Conversation } from '../post/Conversation';
import type { OpenPost } from '../post/OpenPost';
import { PostBar } from '../post/PostBar';
import { PostBack, PostMore } from '../post/PostButtons';
import { PostText } from '../post/PostText';
import { ThreadList } from '../post/ThreadList';
import { ShrinkingVideo } from './ShrinkingVideo';
import { AUTHOR, HEAD } from './shrink';

/** `place` is what the video fills until the page is scrolled. */
type State = { place?: Size; isScrolled: boolean };

/** A post with a video. That fills the page, and gives way to the text and the comments below it. */
export class VideoPost extends Component<OpenPost, State> {
  static contextType = SafeAreaInsetsContext;
  state: State = { isScrolled: false };
  private thread = new CommentThread(this.props.post, this.props.navigation);
  private scrolled = new ScrollOffset();
  private list = createRef<FlashListRef<Conversation>>();

  render() {
    const { post, taskId } = this.props;
    const { place, isScrolled } = this.state;
    return (
      <View style={styles.page}>
        <View style={styles.page} onLayout={this._measure}>
          {place && this._renderList(place)}
        </View>
        <PostBar
          post={post}
          dark={!isScrolled}
          onWrite={() => openCommentSheet(this.thread)}
          onComments={this._showComments}
        />
        <NavBar
          title=""
          white
          renderLeft={<PostBack />}
          renderRight={taskId === -1 && <PostMore {...this.props} />}
          style={styles.bar}
        />
      </View>
    );
  }

  _renderList({ height }: Size) {
    const shrinking = height - this._head;
    return (
      <ThreadList
        ref={this.list}
        thread={this.thread}
        ListHeaderComponent={
          <View style={{ paddingTop: shrinking + AUTHOR }}>
            <PostText post={this.props.post} />
          </View>
        }
        onScroll={({ nativeEvent }) => this._setScrolled(nativeEvent.contentOffset.y > 10)}
        bounces={false}
        renderScrollComponent={this._renderScroll}
        style={styles.list}
        contentContainerStyle={{ minHeight: height + shrinking }} // so that the video can give way
      />
    );
  }

  /** The video stands above the list's own header, and stays at the top. */
  _renderScroll = ({ children, ...props }: ScrollViewProps) =>
    this.scrolled.renderScroll({
      ...props,
      stickyHeaderIndices: [0],
      children: [
        <View key="video" style={{ height: this._head }}>
          {this._renderVideo()}
        </View>,
        children,
      ],
    });

  _renderVideo() {
    const { place } = this.state;
    const { top } = this.context as EdgeInsets;
    return place && <ShrinkingVideo {...this.props} place={place} top={top} scrolled={this.scrolled.value} />;
  }

  /** How high the video is in the end. */
  get _head() {
    return (this.context as EdgeInsets).top + HEAD;
  }

  /** Browsers tell whole points only: without one more, a line of white would show below the video. */
  _measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    this.setState({ place: { width, height: Math.max(height + 1, this._head) } });
  };

  _setScrolled(isScrolled: boolean) {
    if (isScrolled !== this.state.isScrolled) this.setState({ isScrolled });
  }

  _showComments = () => {
    const offset = -(this._head + AUTHOR + TITLE);
    this.list.current?.scrollToOffset({ offset, skipFirstItemOffset: false, animated: true });
  };
}

/** How high the title of the comments is, which stays in sight. */
const TITLE = 40;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
  list: { backgroundColor: Colors.white },
  /** Its shade keeps the phone's clock readable over a bright video. */
  bar: {
    ...gradient('linear-gradient(rgba(0, 0, 0, 0.28), transparent)'),
    position: 'absolute',
    left: 0,
    right: 0,
    borderBottomWidth: 0,
    pointerEvents: 'box-none',
  },
});
