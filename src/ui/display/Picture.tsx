import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import { getSmallImgUrl } from '@/app/tools/webAddress';

type Props = Omit<ImageProps, 'source' | 'placeholder'> & {
  url?: string | null;
  /** How wide the server sends it, in pixels: about twice as wide as it is shown. */
  askWidth?: number;
  /** A picture of our own that stands there until this one has come, or for good if it never does. */
  placeholder?: number;
};

/** A picture from the server. Its size comes from `style`, so that nothing moves when it arrives. */
export function Picture({ url, askWidth, placeholder, style, ...props }: Props) {
  const address = getSmallImgUrl(url, askWidth);
  return (
    <Image
      source={address || placeholder}
      placeholder={placeholder}
      placeholderContentFit="cover"
      recyclingKey={address}
      {...props}
      style={[!placeholder && styles.empty, style]}
    />
  );
}

const styles = StyleSheet.create({
  empty: { backgroundColor: '#F1F1F3' },
});
