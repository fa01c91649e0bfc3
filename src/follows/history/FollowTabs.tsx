import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { orderLabel } from '@/ui/tabs/orderLabel';

type Props = {
  names: string[];
  selected: number;
  onChoose: (tab: number) => void;
  /** Missing where there is nothing to sort. */
  onSort?: () => void;
  oldestFirst: boolean;
};

/** Which follows are listed, and in what order. */
export const FollowTabs = ({ names, selected, onChoose, onSort, oldestFirst }: Props) => (
  <View style={styles.row} role="tablist">
    {names.map((name, tab) => (
      <UIButton
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === selected}
        style={styles.tab}
        onPress={() => onChoose(tab)}
      >
        <Text style={[styles.name, tab === selected && styles.selected]}>{name}</Text>
      </UIButton>
    ))}
    {onSort && (
      <UIButtonWithImage
        source={oldestFirst ? require('@/res/interlock/order_aesc.png') : require('@/res/interlock/order_des.png')}
        label={orderLabel(I18n.t('spoken.sort'), oldestFirst)}
        btnStyle={styles.sort}
        onPress={onSort}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 8, minHeight: 52, paddingLeft: 16, backgroundColor: Colors.white },
  tab: { flexShrink: 1, justifyContent: 'center', minHeight: 44 },
  name: {
    ...Styles.size_12,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.gray_808080,
    backgroundColor: '#F7F8F9',
  },
  selected: { color: Colors.red_FA0C43, backgroundColor: '#FFEBF1' },
  sort: { marginLeft: 'auto', padding: 12, paddingRight: 16 },
});
