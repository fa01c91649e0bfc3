import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A caption over what is typed, chosen or shown, with a line below. */
export function FormRow({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.box}>
      <Text style={styles.caption}>{text}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, paddingTop: 20, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  caption: { ...Styles.size_12, fontWeight: '500', color: Colors.gray_666 },
});
