import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

/** Five creators, one half behind the other, and a sign that there are more. Until they are known, their places. */
export const CreatorHeads = ({ heads = Array(5).fill('') }: { heads?: string[] }) => (
  <View style={styles.row}>
    {heads.map((head, index) => (
      <View key={index} style={styles.place}>
        <Avatar head={head} style={styles.head} />
      </View>
    ))}
    <View style={styles.place}>
      <View style={[styles.head, styles.more]}>
        <Image source={require('@/res/home/arrow_right.png')} />
      </View>
    </View>
  </View>
);

/** Five heads, the sign, and the half of it that reaches over its place. */
const PLACES = 7;

const styles = StyleSheet.create({
  row: { ...Styles.row, flex: 1, marginRight: 13, marginBottom: 8 },
  place: { width: `${100 / PLACES}%` },
  head: {
    width: '200%',
    height: 'auto',
    aspectRatio: 1,
    borderWidth: 1,
    borderRadius: 50,
    borderColor: Colors.white,
  },
  more: { ...Styles.center, ...gradient('linear-gradient(#FFFFFF, #FFE7EC)') },
});
