import { Component, createRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { asFlag, asText } from '@/app/navigation/params';
import type { PageProps } from '@/app/navigation/Routes';
import { Video } from '@/platform/Video';
import type { VideoHandle, VideoStatus } from '@/platform/VideoProps';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { MediaBar } from './MediaBar';
import { NoMedia } from './NoMedia';
import { PlayingTime } from './PlayingTime';
import { SaveButton } from './SaveButton';
import { VideoSign } from './VideoSign';

/** How long a video may load before the user is told, in milliseconds. It plays all the same if it comes later. */
const PATIENCE = 15_000;

type State = { paused: boolean; seconds: number; duration: number; status: VideoStatus; attempt: number };

/** One video or picture on the whole screen. */
export class MediaViewerPage extends Component<PageProps<'Video'>, State> {
  state: State = { paused: false, seconds: 0, duration: 0, status: 'loading', attempt: 0 };
  private video = createRef<VideoHandle>();
  private timer?: ReturnType<typeof setTimeout>;
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = this.props.navigation.addListener('blur', () => this.setState({ paused: true }));
    this._setStatus('loading');
  }

  componentWillUnmount() {
    clearTimeout(this.timer);
    this.stopListening?.();
  }

  render() {
    const { url: address, notDownload } = this.props.route.params ?? {};
    const url = asText(address);
    return (
      <View style={styles.page}>
        {url ? this._renderMedia(url) : <NoMedia />}
        <MediaBar>{url && !asFlag(notDownload) && <SaveButton url={url} />}</MediaBar>
      </View>
    );
  }

  _renderMedia(url: string) {
    if (!asFlag(this.props.route.params?.isVideo))
      return <Picture url={url} contentFit="contain" style={styles.media} />;
    const { paused, seconds, duration, status, attempt } = this.state;
    return (
      <>
        <Video
          key={attempt}
          ref={this.video}
          url={url}
          paused={paused}
          loop
          onStatus={this._setStatus}
          onProgress={(seconds, duration) => this.setState({ seconds, duration })}
          style={styles.media}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={I18n.t(paused ? 'spoken.play' : 'spoken.pause')}
          style={styles.media}
          onPress={() => this.setState({ paused: !paused })}
        />
        <VideoSign status={status} paused={paused} onTryAgain={this._tryAgain} />
        <PlayingTime seconds={seconds} duration={duration} onSeek={this._seek} />
      </>
    );
  }

  _setStatus = (status: VideoStatus) => {
    clearTimeout(this.timer);
    if (status === 'loading') this.timer = setTimeout(() => this.setState({ status: 'failed' }), PATIENCE);
    this.setState({ status });
  };

  _tryAgain = () => {
    this._setStatus('loading');
    this.setState(({ attempt }) => ({ attempt: attempt + 1 }));
  };

  _seek = (seconds: number) => {
    this.setState({ seconds });
    this.video.current?.seek(seconds);
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
  media: { ...StyleSheet.absoluteFill, backgroundColor: Colors.clear },
});
