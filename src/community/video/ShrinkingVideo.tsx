import { createRef, PureComponent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { onceShown } from '@/app/navigation/whenShown';
import { UserModel } from '@/app/session/UserModel';
import { asList } from '@/app/tools/untrusted';
import type { Size } from '@/platform/Size';
import { Colors } from '@/ui/Colors';
import { NoMedia } from '@/ui/media/NoMedia';
import { VideoPlayer } from '@/ui/media/VideoPlayer';
import { Toast } from '@/ui/overlays/Toast';
import { AuthorRow } from '../AuthorRow';
import { ratioOf, videoRatio } from '../aspectRatios';
import type { OpenPost } from '../post/OpenPost';
import { finishPlay, isWatched, offerCoins } from './finishPlay';
import { AUTHOR, HEAD, shrink } from './shrink';
import { VideoInfo } from './VideoInfo';

type Props = OpenPost & {
  /** What the video fills until the page is scrolled. */
  place: Size;
  /** How much of that lies below the phone's status bar. */
  top: number;
  scrolled: Animated.Value;
};

/** A post's video and author. As the page is scrolled, they give way until only a head is left, which stays. */
export class ShrinkingVideo extends PureComponent<Props, { aspectRatio?: number }> {
  state = { aspectRatio: videoRatio(this.props.post) };
  private player = createRef<VideoPlayer>();
  /** Who has seen the end: each user once, and a guest. */
  private finishedBy = new Set<number | undefined>();

  render() {
    const { post, place, top } = this.props;
    const [url] = asList(post.resourceUrlList);
    return (
      <Animated.View style={[styles.sheet, { transform: [{ translateY: this._move(0, HEAD + top - place.height) }] }]}>
        <View style={[styles.frame, { height: place.height }]}>{url ? this._renderPlayer(url) : <NoMedia />}</View>
        <AuthorRow post={post} style={styles.author} />
      </Animated.View>
    );
  }

  _renderPlayer(url: string) {
    const { post, place, scrolled, navigation } = this.props;
    const { aspectRatio } = this.state;
    const { scale, translateY } = shrink(place, aspectRatio);
    const picture = { transform: [{ translateY: this._move(0, translateY) }, { scale: this._move(1, scale) }] };
    // It fades as soon as the page is scrolled, and then takes no touches: below the frame, browsers could scroll to it.
    const size = scrolled.interpolate({ inputRange: [39, 40], outputRange: [1, 0], extrapolate: 'clamp' });
    const info = { opacity: this._move(1, 0, 40), transform: [{ scale: size }] };
    return (
      <VideoPlayer
        ref={this.player}
        url={url}
        cover={post.coverUrl}
        navigation={navigation}
        onProgress={this._follow}
        onEnd={this._finish}
        onFailed={this._leave}
        onSize={aspectRatio ? undefined : this._setSize}
        pictureStyle={picture}
        renderFoot={(playing) => (
          <Animated.View style={[styles.info, info]}>
            <VideoInfo post={post} {...playing} />
          </Animated.View>
        )}
      />
    );
  }

  /** A value that changes while the page is scrolled, until only the head is left. */
  _move(from: number, to: number, distance = this.props.place.height - this.props.top - HEAD) {
    const range = { inputRange: [0, distance], outputRange: [from, to] };
    return this.props.scrolled.interpolate({ ...range, extrapolate: 'clamp' });
  }

  _setSize = ({ width, height }: Size) => this.setState({ aspectRatio: ratioOf(width, height) });

  _follow = (seconds: number, duration: number) => {
    if (isWatched(seconds, duration)) this._finish();
  };

  _finish = () => {
    const { post, taskId, navigation } = this.props;
    const { userId } = UserModel.userInfo;
    if (this.finishedBy.has(userId) || !taskId) return; // without a tip or -1, nobody counts who watches
    this.finishedBy.add(userId);
    if (UserModel.isLogin) finishPlay({ sourceId: post.id, taskId });
    else if (navigation.isFocused()) {
      this.player.current?.pause();
      offerCoins();
    }
  };

  _leave = () =>
    onceShown(this.props.navigation, () => {
      Toast.info(I18n.t('community.videoLoadFailed'));
      NavigationService.goBack();
    });
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.black_000 },
  frame: { overflow: 'hidden' },
  info: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  author: {
    height: AUTHOR,
    marginBottom: -1, // no black line below it, where the phone's pixels don't meet the points
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white,
  },
});
