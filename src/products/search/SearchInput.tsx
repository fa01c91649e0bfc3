/*
 * Lays a back button, a text field and a search button out in a row. The text belongs to the
 * owner: typing goes out through `onChangeText` and comes back as `searchText`. The keyboard's
 * submit key and the button both call `onSearch`, which carries no text, so the owner searches for
 * what it holds.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { SearchField } from '@/ui/forms/SearchField';
import { useHeaderSize } from '@/ui/insets';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Blank text isn't held back here; the search methods of the pages return early on it.
 */
type Props = {
  searchText: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
  autoFocus?: boolean;
};

/** The header of the search pages. */
export function SearchInput({ searchText, onChangeText, onSearch, autoFocus }: Props) {
  // `useHeaderSize` is a hook and must run on every render, so it can't move behind a condition.
  // Its result comes last and wins over `bar`.
  return (
    <View style={[styles.bar, useHeaderSize()]}>
      <UIButtonWithImage
        source={require('@/res/search/nav_back.png')}
        label={I18n.t('spoken.back')}
        btnStyle={styles.back}
        onPress={NavigationService.goBack}
      />
      <SearchField
        autoFocus={autoFocus}
        placeholder={I18n.t('home.searchProduct')}
        value={searchText}
        onChangeText={onChangeText}
        onSubmitEditing={onSearch}
        style={styles.field}
      />
      <UIButton style={styles.search} onPress={onSearch}>
        <Text>{I18n.t('search.search')}</Text>
      </UIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...Styles.row, backgroundColor: Colors.white },
  back: { padding: 10 },
  field: { flex: 1 },
  search: { ...Styles.center, height: 44, paddingHorizontal: 12 },
});
