import { Component, createRef, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, type ViewProps } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Showable } from '@/app/navigation/whenShown';
import { secureAddress } from '@/app/tools/webAddress';
import { Video } from '@/platform/Video';
import type { VideoHandle, VideoProps, VideoStatus } from '@/platform/VideoProps';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { VideoSign } from './VideoSign';

/** How long a video may load before the user is told, in milliseconds. It plays all the same if it comes later. */
const PATIENCE = 15_000;
/** For so long a video that plays may rest without a sign, as it does before it begins again. */
const MOMENT = 300;

/** Where a video is. */
export type Playing = { paused: boolean; seconds: number; duration: number; onSeek: (seconds: number) => void };

type Props = Pick<VideoProps, 'url' | 'onProgress' | 'onEnd' | 'onSize'> & {
  /** Of the page that it is on. Whoever returns to that finds the video paused. */
  navigation: Showable;
  /** The address of a picture that stands there until the video begins. */
  cover?: string;
  /** What lies over the video. */
  renderFoot: (playing: Playing) => ReactNode;
  /** Hears of a video that can't even begin. Otherwise the user is told, and can try again. */
  onFailed?: () => void;
  /** Where the picture moves to. */
  pictureStyle?: Animated.WithAnimatedValue<ViewProps['style']>;
};

type State = {
  begun: boolean;
  paused: boolean;
  seconds: number;
  duration: number;
  status: VideoStatus;
  attempt: number;
};

/** A video that fills its place, plays on and on, and is paused by a tap. */
export class VideoPlayer extends Component<Props, State> {
  state: State = { begun: false, paused: false, seconds: 0, duration: 0, status: 'loading', attempt: 0 };
  private video = createRef<VideoHandle>();
  private timer?: ReturnType<typeof setTimeout>;
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = this.props.navigation.addListener('blur', this.pause);
    this._wait();
  }

  componentWillUnmount() {
    clearTimeout(this.timer);
    this.stopListening?.();
  }

  pause = () => this.setState({ paused: true });

  render() {
    const { url, cover, renderFoot, onEnd, onSize, pictureStyle } = this.props;
    const { begun, paused, seconds, duration, status, attempt } = this.state;
    return (
      <>
        <Animated.View style={[styles.media, pictureStyle]}>
          <Video
            key={attempt}
            ref={this.video}
            url={secureAddress(url)}
            paused={paused}
            loop
            onStop={this.pause}
            onStatus={this._setStatus}
            onProgress={this._follow}
            onEnd={onEnd}
            onSize={onSize}
            style={styles.media}
          />
          {!begun && cover && <Picture url={cover} askWidth={750} contentFit="contain" style={styles.media} />}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={I18n.t(paused ? 'spoken.play' : 'spoken.pause')}
            style={styles.media}
            onPress={() => begun && this.setState({ paused: !paused })}
          />
          <VideoSign status={status} paused={paused} onTryAgain={this._tryAgain} />
        </Animated.View>
        {renderFoot({ paused, seconds, duration, onSeek: this._seek })}
      </>
    );
  }

  _setStatus = (status: VideoStatus) => {
    clearTimeout(this.timer);
    if (status === 'loading') this.timer = setTimeout(this._wait, MOMENT);
    else this.setState(({ begun }) => ({ status, begun: begun || status === 'ready' }));
    if (status === 'failed' && !this.state.begun) this.props.onFailed?.();
  };

  _wait = () => {
    this.setState({ status: 'loading' });
    this.timer = setTimeout(() => this.setState({ status: 'failed' }), PATIENCE);
  };

  _follow = (seconds: number, duration: number) => {
    this.setState({ seconds, duration });
    this.props.onProgress?.(seconds, duration);
  };

  _tryAgain = () => {
    this._wait();
    this.setState(({ attempt }) => ({ attempt: attempt + 1 }));
  };

  _seek = (seconds: number) => {
    this.setState({ seconds });
    this.video.current?.seek(seconds);
  };
}

const styles = StyleSheet.create({
  media: { ...StyleSheet.absoluteFill, backgroundColor: Colors.clear },
});
