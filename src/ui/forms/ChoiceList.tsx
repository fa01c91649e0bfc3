/*
 * Draws choices as rows, with radio marks for a single choice or checkboxes for several. The kind
 * follows from the shape of what is chosen, not from a separate prop. The list keeps no state: it
 * reports the pressed key, and the marks change when the parent passes a new choice.
 */
import { Image, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The key also identifies the row for React, so it must be unique within a list.
 */
export type Choice<Key> = {
  key: Key;
  name: string;
  /** A second line, such as the dates of a period. */
  detail?: string;
};

type Props<Key> = {
  choices: Choice<Key>[];
  /** A list, where several can be chosen. */
  chosen?: Key | readonly Key[];
  /** Without it the choice stays as it is, and the others are faint. */
  onChoose?: (key: Key) => void;
};

/** Rows to choose from. */
export function ChoiceList<Key extends string | number>({ choices, chosen, onChoose }: Props<Key>) {
  // An empty array still means several, with none ticked as yet. When nothing is passed, the rows
  // are radio buttons with none chosen.
  const several = Array.isArray(chosen);
  // For several, a press on a ticked row reports its key just like a press on an unticked one.
  // Adding or removing it is up to the caller.
  const isChosen = (key: Key) => (several ? chosen.includes(key) : key === chosen);
  return (
    <View accessibilityRole={several ? undefined : 'radiogroup'}>
      {choices.map(({ key, name, detail }, index) => (
        <UIButton
          key={key}
          accessibilityRole={several ? 'checkbox' : 'radio'}
          aria-checked={isChosen(key)}
          style={[styles.row, index > 0 && styles.line]}
          onPress={onChoose && (() => onChoose(key))}
        >
          <View style={styles.texts}>
            <Text style={!onChoose && !isChosen(key) && styles.faint}>{name}</Text>
            {!!detail && <Text style={styles.detail}>{detail}</Text>}
          </View>
          {isChosen(key) ? (
            <Image
              source={several ? require('@/res/good/checked.png') : require('@/res/aiTools/radio_select.png')}
              style={styles.mark}
            />
          ) : (
            <View style={styles.circle} />
          )}
        </UIButton>
      ))}
    </View>
  );
}

/**
 * The mark and the empty circle have the same size, so a row's text doesn't move when it is
 * chosen.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12, minHeight: 52, paddingVertical: 8 },
  line: { borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  texts: { flexShrink: 1, gap: 4 },
  faint: { color: Colors.gray_999 },
  detail: { ...Styles.size_12, color: Colors.gray_808080 },
  mark: { width: 20, height: 20 },
  circle: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: '#D9D9D9' },
});
