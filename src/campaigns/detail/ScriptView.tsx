/*
 * Shows a script in a box, with a button below that copies the same text.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';

/** What a creator can say in the video. */
export const ScriptView = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{text}</Text>
    <UIButtonWithImage
      source={require('@/res/home/hot_copy.png')}
      label={I18n.t('copy')}
      btnStyle={styles.copy}
      onPress={() => copy(text)}
    />
  </View>
);

/**
 * The button's padding stands in for the box's missing bottom padding, and its margin of -12
 * undoes the one on the right, so the area to press reaches the corner.
 */
const styles = StyleSheet.create({
  box: { padding: 12, paddingBottom: 0, borderRadius: 4, backgroundColor: Colors.gray_F7F7F7 },
  text: { lineHeight: 20 },
  copy: { alignSelf: 'flex-end', marginRight: -12, padding: 14 },
});
