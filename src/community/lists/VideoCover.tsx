/*
 * Draws one cover twice below a play sign: small and blurred to fill the frame, and sharp in front
 * of that. Without a ratio the sharp one is left out.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';

type Props = {
  url?: string;
  aspectRatio?: number;
};

/** The cover of a post's video, on a blurred ground of its own colours. */
export const VideoCover = ({ url, aspectRatio }: Props) => (
  <View style={styles.frame}>
    <Picture url={url} askWidth={50} blurRadius={8} style={styles.ground} />
    {aspectRatio && (
      <Picture url={url} askWidth={500} style={[styles.cover, aspectRatio > 1 ? styles.wide : { aspectRatio }]} />
    )}
    <Image source={require('@/res/good/play.png')} style={styles.play} />
  </View>
);

/**
 * At the frame's height of 220 a cover with a ratio of 0.5 is 110 wide, and the ground shows at
 * both sides.
 */
const styles = StyleSheet.create({
  frame: { ...Styles.center, height: 220, borderRadius: 4, overflow: 'hidden' },
  ground: { position: 'absolute', inset: -12 }, // its edges fade
  cover: { height: '100%', backgroundColor: 'transparent' },
  wide: { width: '100%' },
  play: { position: 'absolute' },
});
