/*
 * Draws a radio list in a drop-down, with one button for each entry in `choices`. It keeps no
 * state: the parent passes in the chosen id, and the mark and the colours move only when the
 * parent renders it with another `chosen`. A press on a choice calls `onChoose` with its id and
 * not `onClose`, which goes to the drop-down.
 */
import { Image, StyleSheet } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { DropDown } from '@/ui/DropDown';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /** How far below the page's top it hangs. */
  top: number;
  /**
   * The ids are React keys as well as values, so no two choices may share one.
   */
  choices: { id: number; name: string }[];
  chosen: number;
  onChoose: (id: number) => void;
  onClose: () => void;
};

/** What the first tab can sort by, right below it. */
export const OrderMenu = ({ top, choices, chosen, onChoose, onClose }: Props) => (
  <DropDown top={top} onClose={onClose} style={styles.panel}>
    {choices.map(({ id, name }) => (
      <UIButton
        key={id}
        accessibilityRole="radio"
        aria-checked={id === chosen}
        style={styles.choice}
        onPress={() => onChoose(id)}
      >
        <Image
          source={require('@/res/my/withdraw/bank_select.png')}
          style={[styles.mark, id !== chosen && styles.unseen]}
        />
        <Text style={{ color: id === chosen ? Colors.red_FA0C43 : Colors.gray_B3B3B3 }}>{name}</Text>
      </UIButton>
    ))}
  </DropDown>
);

const styles = StyleSheet.create({
  panel: { paddingBottom: 8, backgroundColor: '#0A0A0A' },
  choice: { ...Styles.row, gap: 4, minHeight: 44, paddingHorizontal: 24 },
  mark: { width: 16, height: 16 },
  unseen: { opacity: 0 }, // the names stand below each other
});
