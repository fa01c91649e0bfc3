/*
 * Draws overlapping avatars in a row, and after them an optional pill of the same height that
 * carries a short text.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Avatar } from './Avatar';

type Props = {
  /**
   * An undefined head still takes its place in the row.
   */
  heads: (string | undefined)[];
  /** Says how many there are beyond these. */
  more?: string | false;
  size?: number;
};

/** People side by side, each a little over the one before. */
export const AvatarRow = ({ heads, more, size = 26 }: Props) => (
  <View style={Styles.row}>
    {heads.map((head, index) => (
      <Avatar key={index} head={head} size={size} style={index > 0 && styles.overlapping} />
    ))}
    {!!more && (
      <Text style={[styles.more, styles.overlapping, { height: size, borderRadius: size / 2, lineHeight: size }]}>
        {more}
      </Text>
    )}
  </View>
);

/**
 * The first avatar is not shifted, so the row starts flush; later ones and the pill move 8 points
 * left.
 */
const styles = StyleSheet.create({
  overlapping: { marginLeft: -8 },
  more: {
    ...Styles.size_10,
    paddingHorizontal: 7,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: '#4A4A4E',
  },
});
