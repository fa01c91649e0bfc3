import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Chip } from '@/ui/buttons/Chip';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Stands in a part of a page that couldn't be loaded. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <Text style={[styles.text, { color: useContext(Look).faintText }]}>{I18n.t('component.loadFailed')}</Text>
    <Chip text={I18n.t('component.tryAgain')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12 },
  text: { ...Styles.size_12, flexShrink: 1 },
});
