import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { AutoSizeImage } from '@/ui/display/AutoSizeImage';

type Props = { url: string; children?: ReactNode; minHeight?: number };

/** A picture as wide as the page. What belongs to it follows as soon as it has come, or never will. */
export function WidePicture({ url, children, minHeight }: Props) {
  const [hasEnded, setEnded] = useState(false);
  return (
    <View>
      <AutoSizeImage url={url} style={[styles.picture, { minHeight }]} onLoadEnd={() => setEnded(true)} />
      {(hasEnded || !url) && children}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: Colors.clear },
});
