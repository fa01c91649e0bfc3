/*
 * Shows earlier searches as chips below a heading with a delete button. It neither reads nor
 * clears the history itself: presses go to the owner, and the chips change when the owner passes
 * new `searches`.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Chip } from '@/ui/buttons/Chip';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Search } from './searchHistory';

type Props = { searches: Search[]; onPress: (name: string) => void; onClear: () => void };

/** The last searches, to search for again. */
export function HistoryView({ searches, onPress, onClear }: Props) {
  // Without searches the heading and the delete button disappear as well.
  if (searches.length === 0) return null;
  // A name can serve as the key because `searchHistory.add` removes an equal name before it puts
  // the new one in front.
  return (
    <>
      <View style={styles.heading}>
        <Text style={styles.title}>{I18n.t('search.history')}</Text>
        <UIButtonWithImage
          source={require('@/res/search/delete.png')}
          label={I18n.t('delete')}
          btnStyle={styles.delete}
          onPress={onClear}
        />
      </View>
      <View style={styles.chips}>
        {searches.map(({ name }) => (
          <Chip key={name} text={name} onPress={() => onPress(name)} />
        ))}
      </View>
    </>
  );
}

/**
 * The heading sets its padding only on the left; on the right the button's own 16 keeps the
 * distance and can be pressed too.
 */
const styles = StyleSheet.create({
  heading: { ...Styles.between, marginTop: 8, paddingLeft: 16 },
  title: { ...Styles.size_16, fontWeight: '600' },
  delete: { paddingVertical: 14, paddingHorizontal: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
});
