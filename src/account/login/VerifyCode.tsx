/*
 * Draws a sign-in code as a row of boxes while one nearly transparent input, stretched over the
 * row, does the typing. The code itself lives with the caller: typed text goes out through
 * onChangeText and comes back as value, which fills the boxes.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * length sets both the number of boxes and the most digits the input takes.
 */
type Props = { label: string; length: number; value: string; onChangeText: (code: string) => void };

/** A box for each digit. An unseen input above them takes what is typed. */
export function VerifyCode({ label, length, value, onChangeText }: Props) {
  // The box at value.length is the red one: with "12" typed, that is the third box, at place 2.
  // With a full code no place matches, so none is red. Text with a non-digit, such as "12a", is
  // dropped whole; an empty text passes, so the last digit can be deleted.
  return (
    <View style={styles.boxes}>
      {Array.from({ length }, (_, place) => (
        <View key={place} style={[styles.box, place === value.length && styles.next]}>
          <Text style={styles.digit}>{value[place]}</Text>
        </View>
      ))}
      <TextInput
        autoFocus
        caretHidden
        accessibilityLabel={label}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        maxLength={length}
        value={value}
        onChangeText={(code) => /^\d*$/.test(code) && onChangeText(code)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 16, marginTop: 32 },
  box: { ...Styles.center, width: 56, height: 56, borderWidth: 1, borderRadius: 8, borderColor: Colors.gray_E0E0E0 },
  next: { borderColor: Colors.red_FA0C43 },
  digit: { ...Styles.size_24, fontWeight: '600' },
  // An iPhone takes no touches for what has no opacity at all.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02 },
});
