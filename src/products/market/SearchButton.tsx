/*
 * Draws an icon and a hint inside a rounded box, with no text input in it; a press navigates to
 * SearchPage, where the search itself takes place.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Looks like the search field, and leads to it. */
export const SearchButton = () => (
  <UIButton style={styles.button} onPress={() => NavigationService.navigate('SearchPage')}>
    <View style={styles.field}>
      <Image source={require('@/res/search/icon_search.png')} />
      <Text style={styles.text}>{I18n.t('home.searchProduct')}</Text>
    </View>
  </UIButton>
);

/**
 * The radius of 18 is half the height of 36, which makes both ends of the field half circles.
 */
const styles = StyleSheet.create({
  button: { paddingVertical: 6, paddingHorizontal: 16, backgroundColor: Colors.white },
  field: {
    ...Styles.row,
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: Colors.gray_F6F5FA,
  },
  text: { ...Styles.size_12, color: Colors.gray_999 },
});
