import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The grey box below a video or link that says what is wrong with it. */
export const NoteBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

const styles = StyleSheet.create({
  box: { gap: 6, padding: 10, borderRadius: 4, backgroundColor: '#F8F9FA' },
});
