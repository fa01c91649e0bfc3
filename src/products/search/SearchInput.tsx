import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { useHeaderSize } from '@/ui/insets';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  searchText: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
  autoFocus?: boolean;
};

/** The header of the search pages. */
export function SearchInput({ searchText, onChangeText, onSearch, autoFocus }: Props) {
  return (
    <View style={[styles.bar, useHeaderSize()]}>
      <UIButtonWithImage
        source={require('@/res/search/nav_back.png')}
        label={I18n.t('spoken.back')}
        btnStyle={styles.back}
        onPress={NavigationService.goBack}
      />
      <View style={styles.box}>
        <Image source={require('@/res/search/icon_search.png')} />
        <TextInput
          autoFocus={autoFocus}
          returnKeyType="search"
          accessibilityLabel={I18n.t('home.searchProduct')}
          placeholder={I18n.t('home.searchProduct')}
          value={searchText}
          onChangeText={onChangeText}
          onSubmitEditing={onSearch}
          style={styles.input}
        />
        {searchText !== '' && (
          <UIButtonWithImage
            source={require('@/res/search/search_cancel.png')}
            label={I18n.t('spoken.clear')}
            btnStyle={styles.clear}
            onPress={() => onChangeText('')}
          />
        )}
      </View>
      <UIButton style={styles.search} onPress={onSearch}>
        <Text>{I18n.t('search.search')}</Text>
      </UIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...Styles.row, backgroundColor: Colors.white },
  back: { padding: 10 },
  box: {
    ...Styles.row,
    flex: 1,
    gap: 6,
    height: 36,
    paddingLeft: 12,
    borderRadius: 18,
    backgroundColor: Colors.gray_F6F5FA,
  },
  input: { flex: 1, minWidth: 0, height: 44 },
  clear: { padding: 10 },
  search: { ...Styles.center, height: 44, paddingHorizontal: 12 },
});
