/*
 * Draws one followed category: its name with a button to edit it, its types as tags, and its price
 * range as a single tag. The button hands the whole category to EditCategoryPage, which fills its
 * form from it. Types go through asList first, so a category without a list of them can still be
 * drawn.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { asList } from '@/app/tools/untrusted';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SelectedCategory } from '../records';
import { bandText } from './priceRange';

/** What the user has chosen of a category, and the way to change it. */
export const FollowedCategory = ({ category }: { category: SelectedCategory }) => (
  <View style={styles.category}>
    <View style={styles.head}>
      <Text style={styles.name} accessibilityRole="header">
        {category.categoryName}
      </Text>
      <UIButtonWithSingleText
        text={I18n.t('aitools.edit')}
        btnStyle={styles.edit}
        textStyle={styles.editText}
        onPress={() => NavigationService.navigate('EditCategoryPage', { data: category })}
      />
    </View>
    <TagView tags={asList(category.goodsTypeList).map(({ goodsTypeName }) => goodsTypeName)} open />
    <Text style={styles.caption}>{I18n.t('aitools.priceRange')}</Text>
    <TagView tags={[bandText(category)]} />
  </View>
);

/**
 * A long name shrinks rather than pushing the edit button out of the row. The button's right
 * margin of -8 offsets its padding of 8: the touch area reaches past the row, while the padded
 * content ends at the row's edge.
 */
const styles = StyleSheet.create({
  category: { marginHorizontal: 16, paddingBottom: 16, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  head: { ...Styles.between, gap: 12 },
  name: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  edit: { minWidth: 44, height: 48, marginRight: -8, paddingHorizontal: 8 },
  editText: { color: Colors.red_FA0C43 },
  caption: { ...Styles.size_12, marginTop: 14, marginBottom: 6, color: Colors.gray_808080 },
});
