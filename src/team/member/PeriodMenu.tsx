/*
 * Offers the sales periods as radio rows in a drop-down and reports the chosen one by its place in
 * `salesPeriods`. It keeps no state: the caller says which place is chosen, and has to close the
 * menu itself after a choice, since a press calls only `onChoose`.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { DropDown } from '@/ui/DropDown';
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

/**
 * Looked up by name, these follow the list if it is reordered; now they are 3 and 4. Places are
 * also handed to `getStartAndEndTime`, so its order has to match the list.
 */
export const SPECIAL = salesPeriods.indexOf('team.special');
export const EVER = salesPeriods.indexOf('all');

type Props = {
  /** How far below the top of the page. */
  top: number;
  /**
   * A place in `salesPeriods`, as is the argument of `onChoose`.
   */
  chosen: number;
  onChoose: (place: number) => void;
  onClose: () => void;
};

/** The choice of a period, below the button that names it. */
export const PeriodMenu = ({ top, chosen, onChoose, onClose }: Props) => (
  <DropDown top={top} onClose={onClose} style={styles.card}>
    {salesPeriods.map((name, place) => (
      <UIButton
        key={name}
        accessibilityRole="radio"
        aria-checked={place === chosen}
        style={[styles.row, place > 0 && styles.line]}
        onPress={() => onChoose(place)}
      >
        <Text style={place === chosen && styles.chosen}>{I18n.t(name)}</Text>
      </UIButton>
    ))}
  </DropDown>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'flex-end',
    marginRight: 16,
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
