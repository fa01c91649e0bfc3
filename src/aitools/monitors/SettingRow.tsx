/*
 * Lays out one line of a form. The texts take all the width that is left, which pushes the
 * children to the right edge at their own size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  name: string;
  /** A second, fainter line. */
  note?: string;
  children: ReactNode;
};

/** A line of the form: what is set there stands at the right. */
export const SettingRow = ({ name, note, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    {children}
  </View>
);

/**
 * The height is a minimum: a name that wraps, or one with a note below it, may make the row taller
 * than 64.
 */
const styles = StyleSheet.create({
  row: {
    ...Styles.row,
    gap: 8,
    minHeight: 64,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  texts: { flex: 1, gap: 2 },
  name: { lineHeight: 20 },
  note: { ...Styles.size_12, color: Colors.gray_999 },
});
