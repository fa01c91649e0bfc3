/*
 * Draws a short text as a red pill on a pale ground.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Says in a few words how the room stands. */
export const Tag = ({ text }: { text: string }) => <Text style={styles.tag}>{text}</Text>;

/**
 * On iOS a Text's background keeps square corners despite borderRadius unless overflow is hidden.
 */
const styles = StyleSheet.create({
  tag: {
    ...Styles.size_12,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.red_FA0C43,
    backgroundColor: Colors.red_fff2f2,
  },
});
