import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from './Picture';

type Props = { head?: string | null; size?: number; style?: StyleProp<ImageStyle> };

/** The round picture of a person. */
export function Avatar({ head, size = 52, style }: Props) {
  return (
    <Picture
      url={head}
      askWidth={size > 50 ? 200 : 100} // so few widths that lists and pages share the picture
      placeholder={require('@/res/my/my_header.png')}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
