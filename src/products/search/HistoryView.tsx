import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Search } from './searchHistory';

type Props = { searches: Search[]; onPress: (name: string) => void; onClear: () => void };

/** The last searches, to search for again. */
export function HistoryView({ searches, onPress, onClear }: Props) {
  if (searches.length === 0) return null;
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
          <UIButton key={name} style={styles.chip} onPress={() => onPress(name)}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
          </UIButton>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { ...Styles.between, marginTop: 8, paddingLeft: 16 },
  title: { ...Styles.size_16, fontWeight: '600' },
  delete: { paddingVertical: 12, paddingHorizontal: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
  chip: {
    maxWidth: 325,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.gray_F6F5FA,
  },
  name: { ...Styles.size_12, color: Colors.gray_666 },
});
