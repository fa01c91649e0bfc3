/*
 * Lays out a title, an optional second text and a button in one row. It holds no state and knows
 * nothing of teams: the caller gives the words and what a press does.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/ui/buttons/PillButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; text?: string; button: string; onPress: () => void };

/** Stands where a member or a leader is missing, with the way to one. */
export function Invitation({ title, text, button, onPress }: Props) {
  // Kept whole rather than taken apart, because its text colour would clash with the text
  // property.
  const look = useContext(Look);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: look.text }]}>{title}</Text>
        {text && <Text style={[styles.text, { color: look.faintText }]}>{text}</Text>}
      </View>
      <PillButton title={button} onPress={onPress} />
    </View>
  );
}

/**
 * The texts take the space beside the button and wrap there.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontWeight: '500' },
  text: Styles.size_12,
});
