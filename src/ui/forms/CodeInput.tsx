import { StyleSheet, type TextInputProps, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TextInput } from './TextInput';

type Props = Omit<TextInputProps, 'style'> & { label: string; length: number; value: string };

/** A box for each character of a code. An unseen input above them takes what is typed. */
export function CodeInput({ label, length, value, ...input }: Props) {
  return (
    <View style={styles.boxes}>
      {Array.from({ length }, (_, place) => (
        <View key={place} style={[styles.box, place === value.length && styles.next]}>
          <Text style={styles.character}>{value[place]}</Text>
        </View>
      ))}
      <TextInput
        autoFocus
        caretHidden
        autoComplete="off"
        accessibilityLabel={label}
        value={value}
        {...input}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 32 },
  box: {
    ...Styles.center,
    flex: 1,
    maxWidth: 60,
    height: 56,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.gray_E0E0E0,
  },
  next: { borderColor: Colors.red_FA0C43 },
  character: { ...Styles.size_24, fontWeight: '600' },
  // An iPhone takes no touches for what has no opacity at all.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: Colors.clear },
});
