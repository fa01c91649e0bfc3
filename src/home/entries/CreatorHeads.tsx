import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '@/ui/display/Avatar';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

const SIZE = 32;

/** A few creators, one half behind the other, and a sign that there are more. */
export const CreatorHeads = ({ heads = [] }: { heads?: string[] }) => (
  <View style={styles.row}>
    {heads.map((head, index) => (
      <Avatar key={index} head={head} size={SIZE} style={styles.head} />
    ))}
    <View style={[styles.head, styles.more]}>
      <Image source={require('@/res/home/arrow_right.png')} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 7 },
  head: { marginRight: -SIZE / 2 },
  more: {
    ...Styles.center,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    ...gradient('linear-gradient(#FFFFFF, #FFE7EC)'),
  },
});
