/*
 * Draws a small rounded button, either filled with red or with just an outline. The two kinds
 * share size and shape and differ in their colours.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';

type Props = { title: string; outlined?: boolean; onPress: () => void };

/** The small button at the right of a card. */
export function PillButton({ title, outlined, onPress }: Props) {
  const { isDark } = useContext(Look);
  // Used for the outlined kind alone, for its border and title. The filled one stays red with a
  // white title in both looks.
  const color = isDark ? Colors.white : Colors.red_FA0C43;
  return (
    <UIButtonWithSingleText
      text={title}
      btnStyle={[styles.button, outlined ? { borderColor: color } : styles.filled]}
      textStyle={[styles.title, outlined && { color }]}
      onPress={onPress}
    />
  );
}

/**
 * Both kinds have a border of 1, so they are equally large. The height is a minimum, which lets
 * the button grow with larger text.
 */
const styles = StyleSheet.create({
  button: { minHeight: 30, paddingVertical: 4, paddingHorizontal: 12, borderWidth: 1, borderRadius: 15 },
  filled: { borderColor: Colors.red_FA0C43, backgroundColor: Colors.red_FA0C43 },
  title: { ...Styles.size_12, textAlign: 'center', color: Colors.white },
});
