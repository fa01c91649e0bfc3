/*
 * Lists the weight bands in a sheet, straight from `weightBands`, so a band added there appears
 * here too. The band names serve as React keys and must stay different from each other. It takes
 * no weight and marks no band as the user's own.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { weightBands } from './figures';

/** Explains what an account's weight means. */
export const WeightBandsSheet = () => (
  <Sheet title={I18n.t('diagnosis.kindWeight')}>
    {weightBands.map(({ name, range, advice }) => (
      <View key={name} style={styles.band}>
        <Text style={styles.name}>
          {I18n.t(name)} <Text style={styles.range}>{range}</Text>
        </Text>
        <Text style={styles.advice}>{I18n.t(advice)}</Text>
      </View>
    ))}
  </Sheet>
);

const styles = StyleSheet.create({
  band: { gap: 4, paddingVertical: 10 },
  name: { fontWeight: '500' },
  range: { fontWeight: '400', color: Colors.gray_808080 },
  advice: { ...Styles.size_12, color: Colors.gray_808080 },
});
