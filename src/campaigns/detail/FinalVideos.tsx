/*
 * Shows videos in a row that scrolls sideways and opens the pressed one in the media viewer or as
 * a web page, judged by its address alone. Each video needs an address, since open splits it
 * unchecked; MaterialCard drops those without one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { CaseVideoItem } from '@/products/detail/CaseVideoItem';
import type { CaseVideo } from '@/products/records';
import { videoCover } from '@/products/videoCover';

/** Videos that show what a brand likes. */
export const FinalVideos = ({ videos }: { videos: CaseVideo[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.videos}
  >
    {videos.map((video, index) => (
      <CaseVideoItem key={index} {...video} imgUrl={videoCover(video)} onPress={() => open(video)} />
    ))}
  </ScrollView>
);

/** An address that names no file leads to a page, as TikTok's do. */
function open({ title, videoUrl }: CaseVideo) {
  // Only what follows the last slash counts, so the dots of a host don't matter once a path
  // follows: /clip.mp4 is a file, /video/123 a page.
  const isFile = videoUrl.split('/').at(-1)?.includes('.');
  if (isFile) NavigationService.navigate('MediaViewerPage', { url: videoUrl, isVideo: true, notDownload: true });
  else NavigationService.navigate('WebViewPage', { url: videoUrl, title });
}

/**
 * The margin of -16 undoes the card's padding, so the videos scroll right to its edges.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  videos: { gap: 8, paddingHorizontal: 16 },
});
