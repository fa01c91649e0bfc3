import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  picture: ImageProps['source'];
  /** Of a picture that shows things: it keeps its shape, and stands at the right on the card's own ground. */
  aspectRatio?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card on a picture, which is as large as the card. `ImageBackground` would keep the picture's own size. */
export const PictureCard = ({ picture, aspectRatio, style, children }: Props) => (
  <View style={[!!aspectRatio && styles.ground, style]}>
    <Image
      source={picture}
      resizeMode="stretch"
      style={aspectRatio ? [styles.right, { aspectRatio }] : styles.picture}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  ground: { overflow: 'hidden' },
  right: { position: 'absolute', top: 0, right: 0, width: 'auto', height: '100%' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
