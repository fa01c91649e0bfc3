import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { gradient } from './gradient';
import { HeaderSpace } from './HeaderSpace';

type Props = {
  /** Stands at the foot, on a ground that shows through. */
  picture: ImageProps['source'];
  /** Its width to its height. */
  aspectRatio: number;
  /** Leaves free what the picture needs below or beside the texts. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The red top of a page, below the clock and the page's header. It is as high as its texts need. */
export const PictureHead = ({ picture, aspectRatio, style, children }: Props) => (
  <View style={[styles.head, style]}>
    <Image source={picture} style={[styles.picture, { aspectRatio }]} />
    <HeaderSpace />
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { overflow: 'hidden', ...gradient('linear-gradient(120deg, #FF4A6E, #FA0C43 50%, #C90037)') },
  picture: { position: 'absolute', bottom: 0, left: 0, width: '100%', height: 'auto' },
});
