import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { Picture } from '@/ui/display/Picture';

type Props = {
  urls: string[];
  firstIndex: number;
  onLongPress?: (url: string) => void;
};

/** Pictures on the whole screen, side by side, that two fingers or a double tap enlarge. */
export function ZoomPictures({ urls, firstIndex, onLongPress }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <GestureHandlerRootView>
      <Gallery
        data={urls}
        initialIndex={firstIndex}
        keyExtractor={(url, index) => `${index} ${url}`}
        renderItem={(url) => <Picture url={url} contentFit="contain" style={[styles.picture, { width, height }]} />}
        onLongPress={(_, index) => onLongPress?.(urls[index] ?? '')}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: 'transparent' },
});
