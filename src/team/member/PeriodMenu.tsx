import { Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The periods of a member's sales, by their places; `getStartAndEndTime` knows their days. */
export const salesPeriods = [
  'team.oneLastDay',
  'team.lastSevenDay',
  'team.lastThrityDay',
  'team.special',
  'all',
] as const satisfies TextKey[];

export const SPECIAL = salesPeriods.indexOf('team.special');
export const EVER = salesPeriods.indexOf('all');

type Props = {
  /** How far below the top of the page. */
  top: number;
  chosen: number;
  onChoose: (place: number) => void;
  onClose: () => void;
};

/** The choice of a period, below the button that names it. It lies over the page, and a press beside it closes it. */
export const PeriodMenu = ({ top, chosen, onChoose, onClose }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onClose} />
    <View style={[styles.card, { top }]} accessibilityRole="menu">
      {salesPeriods.map((name, place) => (
        <UIButton
          key={name}
          accessibilityRole="menuitem"
          style={[styles.row, place > 0 && styles.line]}
          onPress={() => onChoose(place)}
        >
          <Text style={place === chosen && styles.chosen}>{I18n.t(name)}</Text>
        </UIButton>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 16,
    minWidth: 112,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  row: { ...Styles.center, height: 44 },
  line: { borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  chosen: { fontWeight: '600', color: Colors.red_FA0C43 },
});
