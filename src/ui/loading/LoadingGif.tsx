/*
 * Dims what lies behind it and shows a turning picture over a text, which is also read aloud. It
 * has no timer or way to close: whoever draws it must take it away.
 */
import { StyleSheet, View } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { LoadingView } from './LoadingView';
import { useAnnouncement } from './useAnnouncement';

/** Covers the page while something takes long, and says what. */
export function LoadingGif({ text }: { text: string }) {
  useAnnouncement(text);
  return (
    <View style={styles.layer} accessibilityRole="alert">
      <View style={styles.panel}>
        <LoadingView source={require('@/res/good/circle_loading_fi.png')} size={102} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The layer fills its parent, not the screen, so it needs a parent that covers the page.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...Styles.center, zIndex: 1000, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { ...Styles.center, maxWidth: 260, padding: 24, borderRadius: 12, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  text: { marginTop: 20, lineHeight: 20, textAlign: 'center', color: '#fff' },
});
