/*
 * Shows the pictures named in the route's parameters on a black screen, where they can be turned,
 * and falls back to NoMedia when no usable address is left. The parameters are checked before use.
 * The current page is kept here, so that the line at the lower edge follows the turning.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageProps } from '@/app/navigation/Routes';
import { asList, asNumber, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { loadLater } from '@/ui/loadLater';
import { MediaBar } from '@/ui/media/MediaBar';
import { NoMedia } from '@/ui/media/NoMedia';
import { PageLine } from './PageLine';

/**
 * The import stands inside the function, so loading this page's module doesn't load the gesture
 * views with it.
 */
const ZoomPictures = loadLater(async () => (await import('@/ui/gestureViews')).ZoomPictures);

/** The pictures of a post on the whole screen, as large as they are. */
export function PicturesPage({ route: { params } }: PageProps<'PicturesPage'>) {
  const urls = asList(params?.imageUrls).flatMap((url) => asText(url) ?? []);
  const index = asNumber(params?.index) ?? 0;
  // An index without a picture starts at the first: with three pictures, 5 or -1 becomes 0.
  const firstIndex = urls[index] ? index : 0;
  const [page, setPage] = useState(firstIndex);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {urls.length > 0 ? (
        <ZoomPictures urls={urls} firstIndex={firstIndex} askWidth={FULL_SIZE} onTurn={setPage} />
      ) : (
        <NoMedia />
      )}
      <PageLine count={urls.length} page={page} style={{ marginBottom: bottom }} />
      <MediaBar />
    </View>
  );
}

/** Wider than any phone has pixels. */
const FULL_SIZE = 2000;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
});
