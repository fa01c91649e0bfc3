/*
 * Draws two tabs as equals of a tab list. It keeps no state: the parent says which one is selected
 * and hears of presses by number.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The position is the tab's number in `selected` and `onPress`, 0 and 1, so a new order here
 * changes what the parent gets.
 */
const titles: TextKey[] = ['home.taskView.forYou', 'home.taskView.notification'];

export const CampaignTabs = ({ selected, onPress }: { selected: number; onPress: (tab: number) => void }) => (
  <View style={styles.row} accessibilityRole="tablist">
    {titles.map((title, tab) => {
      const isSelected = tab === selected;
      return (
        <UIButton
          key={title}
          accessibilityRole="tab"
          aria-selected={isSelected}
          style={styles.tab}
          onPress={() => onPress(tab)}
        >
          <Text style={[styles.title, !isSelected && styles.other]}>{I18n.t(title)}</Text>
          <View style={[styles.line, isSelected && styles.black]} />
        </UIButton>
      );
    })}
  </View>
);

/**
 * The line is there under both tabs and only coloured under the selected one, so nothing moves on
 * a change. Padding and negative margin of 10 enlarge the pressable area alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  tab: { marginVertical: -10, paddingVertical: 10 },
  title: { ...Styles.size_16, fontWeight: '500' },
  other: { color: Colors.gray_999 },
  line: { alignSelf: 'center', width: 53, height: 2, marginTop: 2 },
  black: { backgroundColor: Colors.black_000 },
});
