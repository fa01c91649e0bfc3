import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { isSame, type Range, type Scale } from './ranges';

type Props = {
  title: string;
  scale: Scale;
  range: Range;
  onChange: (range: Range) => void;
  /** Where other ranges can be typed. */
  children?: ReactNode;
};

/** One thing that a list is filtered by, with the usual ranges to choose from. */
export function RangeSection({ title, scale, range, onChange, children }: Props) {
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {children}
      <View style={styles.presets}>
        {scale.presets.map((preset) => {
          const isChosen = isSame(preset, range);
          return (
            <UIButton
              key={preset.min}
              aria-selected={isChosen}
              style={[styles.preset, isChosen && styles.chosen]}
              onPress={() => onChange(isChosen ? {} : preset)}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{scale.label(preset)}</Text>
            </UIButton>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 12 },
  title: { fontWeight: '500' },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  preset: {
    paddingVertical: 7,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_F6F5FA,
    backgroundColor: Colors.gray_F6F5FA,
  },
  chosen: { borderColor: Colors.red_FA0C43, backgroundColor: Colors.white },
  text: Styles.size_12,
  chosenText: { color: Colors.red_FA0C43 },
});
