/*
 * Draws a title, optional fields for typing and a row of preset chips for one range. It holds no
 * state: the chosen chip is found by comparing each preset with the range prop, so a typed range
 * can light a chip too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/ui/buttons/Chip';
import { isSame, type Range, type Scale } from '@/ui/forms/ranges';
import { Text } from '@/ui/Text';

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
          // Pressing the chosen chip hands over {}, a range with neither bound, which lifts this
          // limit. Presets are keyed by min, so no two of a scale may share it.
          const isChosen = isSame(preset, range);
          return (
            <Chip
              key={preset.min}
              text={scale.label(preset)}
              chosen={isChosen}
              onPress={() => onChange(isChosen ? {} : preset)}
            />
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
});
