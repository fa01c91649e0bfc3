import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { picture: ImageProps['source']; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A card on a picture, which is as large as the card. `ImageBackground` would keep the picture's own size. */
export const PictureCard = ({ picture, style, children }: Props) => (
  <View style={style}>
    <Image source={picture} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
