import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Chip } from '@/ui/buttons/Chip';
import { Colors } from '@/ui/Colors';

type Props = { filtered: boolean; withSamples: boolean; onFilter: () => void; onSamples: () => void };

/** Opens the filter, and leaves only products with free samples. Each is red while it narrows the list down. */
export const FilterButtons = ({ filtered, withSamples, onFilter, onSamples }: Props) => (
  <View style={styles.row}>
    <Chip
      text={I18n.t('filter')}
      mark={require('@/res/home/selection/filter.png')}
      chosen={filtered}
      onPress={onFilter}
    />
    <Chip text={I18n.t('selection.freeProduct')} chosen={withSamples} onPress={onSamples} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
});
