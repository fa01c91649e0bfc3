/*
 * Draws a sideways row from what categories() holds, and as an observer draws it again when that
 * changes. While the list is loading, an outline stands in for it; once it is known there is a
 * chip for each category, and one for adding while there is room.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { categories, MOST_FOLLOWED } from '../categories/categories';

/** The categories that the user follows. Each leads to the page where they are chosen. */
export const CategoryChips = observer(function CategoryChips() {
  const { selectedCategory: followed, failed } = categories();
  // Without a list the number followed is unknown. The chip for adding is then held back while
  // loading but offered after a failure, so there is still a way to the page.
  const canAdd = followed ? followed.length < MOST_FOLLOWED : failed;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {!followed && !failed && <Outline width={120} height={32} style={styles.outline} />}
      {followed?.map(({ id, categoryName }) => (
        <ChipButton key={id}>
          <Text style={styles.text}>{categoryName}</Text>
        </ChipButton>
      ))}
      {canAdd && (
        <ChipButton label={I18n.t('aitools.addCategory')}>
          <Image source={require('@/res/aiTools/add_white.png')} />
          {!followed?.length && <Text style={styles.text}>{I18n.t('aitools.addCategory')}</Text>}
        </ChipButton>
      )}
    </ScrollView>
  );
});

/**
 * The button is taller than the chip that is seen: 32 with 6 above and below makes 44 to press. A
 * label matters where the chip holds only a picture, as the plus does beside other chips.
 */
const ChipButton = ({ label, children }: { label?: string; children: ReactNode }) => (
  <UIButton
    accessibilityLabel={label}
    style={styles.button}
    onPress={() => NavigationService.navigate('CategoriesPage')}
  >
    <View style={styles.face}>{children}</View>
  </UIButton>
);

/**
 * The outline has the same 6 above and below as a button, so the row stays 44 high when the chips
 * replace it.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: 6 },
  chips: { gap: 8, paddingHorizontal: 16 },
  outline: { marginVertical: 6 },
  button: { paddingVertical: 6 },
  face: {
    ...Styles.center,
    flexDirection: 'row',
    gap: 4,
    minWidth: 44,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#352C5E',
  },
  text: { ...Styles.size_12, color: Colors.white },
});
