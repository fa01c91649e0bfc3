/*
 * Shows one radio chip for each video type, and nothing at all for an empty or single-entry list.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/ui/buttons/Chip';
import type { VideoType } from '../records';

/**
 * The choice isn't kept here: `onPress` only reports the id, and a chip changes when `selected`
 * comes back.
 */
type Props = { types: VideoType[]; selected?: number; onPress: (id: number) => void };

/** The kinds of videos to choose from, where there is more than one. */
export function VideoTypes({ types, selected, onPress }: Props) {
  if (types.length < 2) return null;
  return (
    <View style={styles.row}>
      {types.map(({ id, name }) => (
        <Chip radio key={id} text={name} chosen={id === selected} onPress={() => onPress(id)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 12, paddingHorizontal: 12 },
});
