import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { Picture } from '@/ui/display/Picture';

type Props = {
  urls: string[];
  firstIndex: number;
  /** How wide the server sends them. Without it, about as wide as a phone. */
  askWidth?: number;
  /** Hears which one is shown. */
  onTurn?: (index: number) => void;
  onLongPress?: (url: string) => void;
};

/** Pictures on the whole screen, side by side, that two fingers or a double tap enlarge. */
export function ZoomPictures({ urls, firstIndex, askWidth, onTurn, onLongPress }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <GestureHandlerRootView>
      <Gallery
        data={urls}
        initialIndex={firstIndex}
        keyExtractor={(url, index) => `${index} ${url}`}
        renderItem={(url) => (
          <Picture url={url} askWidth={askWidth} contentFit="contain" style={[styles.picture, { width, height }]} />
        )}
        onIndexChange={onTurn}
        onLongPress={(_, index) => onLongPress?.(urls[index] ?? '')}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: 'transparent' },
});
