import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { filtered: boolean; withSamples: boolean; onFilter: () => void; onSamples: () => void };

/** Opens the filter, and leaves only products with free samples. Each is red while it narrows the list down. */
export const FilterButtons = ({ filtered, withSamples, onFilter, onSamples }: Props) => (
  <View style={styles.row}>
    <UIButton aria-selected={filtered} style={[styles.button, filtered && styles.active]} onPress={onFilter}>
      <Text style={[styles.text, filtered && styles.activeText]}>{I18n.t('filter')}</Text>
      <Image
        source={filtered ? require('@/res/home/Mission/filter_white.png') : require('@/res/home/selection/filter.png')}
        tintColor={filtered ? Colors.red_FA0C43 : undefined}
      />
    </UIButton>
    <UIButton aria-selected={withSamples} style={[styles.button, withSamples && styles.active]} onPress={onSamples}>
      <Text style={[styles.text, withSamples && styles.activeText]}>{I18n.t('selection.freeProduct')}</Text>
    </UIButton>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  button: {
    ...Styles.row,
    gap: 4,
    height: 28,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_E5E5E5,
  },
  active: { borderColor: Colors.red_FA0C43 },
  text: Styles.size_12,
  activeText: { color: Colors.red_FA0C43 },
});
