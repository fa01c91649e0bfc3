/*
 * Draws a small button, filled or outlined, whose outline and its text follow the `Look` around
 * it: white on dark pages, red on light ones. The filled form is red on both.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title: string;
  outlined?: boolean;
  /** Grey: a press only says why nothing can be done. */
  faint?: boolean;
  /**
   * Unlike `faint`, which only looks grey and still calls `onPress`, this is also handed to the
   * button itself.
   */
  disabled?: boolean;
  onPress: () => void;
};

/** The small button at the right of a card. */
export function PillButton({ title, outlined, faint, disabled, onPress }: Props) {
  const { isDark } = useContext(Look);
  const color = isDark ? Colors.white : Colors.red_FA0C43;
  // The grey styles come last in both lists, so they win over the filled and the outlined form
  // alike.
  const isGrey = faint || disabled;
  return (
    <UIButton style={styles.button} disabled={disabled} onPress={onPress}>
      <View style={[styles.pill, outlined ? { borderColor: color } : styles.filled, isGrey && styles.grey]}>
        <Text style={[styles.title, outlined && { color }, isGrey && styles.greyTitle]}>{title}</Text>
      </View>
    </UIButton>
  );
}

/**
 * The pill is at least 30 high, and the padding adds 2 × 7 to press, 44 in all; the negative
 * margin keeps the card's layout unchanged.
 */
const styles = StyleSheet.create({
  button: { marginVertical: -7, paddingVertical: 7 },
  pill: {
    ...Styles.center,
    minWidth: 52,
    minHeight: 30,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
  },
  filled: { borderColor: Colors.red_FA0C43, backgroundColor: Colors.red_FA0C43 },
  grey: { borderColor: Colors.gray_F2F2F2, backgroundColor: Colors.gray_F2F2F2 },
  greyTitle: { color: Colors.gray_999 },
  title: { ...Styles.size_12, textAlign: 'center', color: Colors.white },
});
