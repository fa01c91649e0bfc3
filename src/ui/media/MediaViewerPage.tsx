/*
 * Shows the one address that the route names, as a video or as a picture, or a notice if it names
 * none. The route's values go through `asText` and `asFlag` before they decide anything. The bar
 * is drawn last and so lies over the rest; its save button needs an address and is left out when
 * `notDownload` is set.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/app/navigation/Routes';
import { asFlag, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { MediaBar } from './MediaBar';
import { NoMedia } from './NoMedia';
import { PlayingTime } from './PlayingTime';
import { SaveButton } from './SaveButton';
import { VideoPlayer } from './VideoPlayer';

/** One video or picture on the whole screen. */
export function MediaViewerPage({ route, navigation }: PageProps<'MediaViewerPage'>) {
  // A route may come without params.
  const { url: address, isVideo, notDownload } = route.params ?? {};
  const url = asText(address);
  return (
    <View style={styles.page}>
      {!url && <NoMedia />}
      {url && asFlag(isVideo) && (
        <VideoPlayer url={url} navigation={navigation} renderFoot={(playing) => <PlayingTime {...playing} />} />
      )}
      {url && !asFlag(isVideo) && <Picture url={url} contentFit="contain" style={styles.picture} />}
      <MediaBar>{url && !asFlag(notDownload) && <SaveButton url={url} />}</MediaBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: Colors.clear },
});
