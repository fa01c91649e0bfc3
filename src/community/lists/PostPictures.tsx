/*
 * Draws the pictures of a post, alone or in a row of squares. A single one takes its shape from
 * the given ratio or, without that, from its own size once it has loaded. Of several, the last
 * square shown tells how many are left out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ratioOf } from '../aspectRatios';

type Props = {
  urls: string[];
  /** Of the first one. */
  aspectRatio?: number;
};

const MOST = 3;

/** The pictures of a post: a single one in its own shape, or the first three side by side. */
export function PostPictures({ urls, aspectRatio }: Props) {
  const [url] = urls;
  // The key gives another url a new component, so that the shape measured for the former picture
  // isn't kept.
  if (url && urls.length === 1) return <SinglePicture key={url} url={url} aspectRatio={aspectRatio} />;
  // Five urls make 2, so the third square says "2+". Up to three make 0 or less, and no veil is
  // drawn.
  const hidden = urls.length - MOST;
  return (
    <View style={styles.row}>
      {urls.slice(0, MOST).map((url, index) => (
        <View key={index} style={styles.square}>
          <Picture url={url} askWidth={500} style={StyleSheet.absoluteFill} />
          {hidden > 0 && index === MOST - 1 && (
            <View style={styles.veil}>
              <Text style={styles.hidden}>{hidden}+</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

function SinglePicture({ url, aspectRatio }: { url: string; aspectRatio?: number }) {
  const [measured, setMeasured] = useState(1); // a picture without any height would never load
  // The longer side is 200 either way: a ratio of 2 gives 200 by 100, and 0.5 gives 100 by 200.
  const shape = aspectRatio ?? measured;
  return (
    <Picture
      url={url}
      askWidth={500}
      style={[styles.single, shape > 1 ? { width: 200 } : { height: 200 }, { aspectRatio: shape }]}
      onLoad={({ source }) => setMeasured(ratioOf(source.width, source.height) ?? 1)}
    />
  );
}

/**
 * Three squares of 32.5% leave 2.5% of the row for two gaps of 4, which is enough from a width of
 * 320 on.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  square: { width: '32.5%', aspectRatio: 1, borderRadius: 4, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, ...Styles.center, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  hidden: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
  single: { alignSelf: 'flex-start', borderRadius: 4 },
});
