import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Chip } from '@/ui/buttons/Chip';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  onPress: () => void;
  /** Whether it needs a card of its own. */
  carded?: boolean;
};

/** Stands in a part of a page that couldn't be loaded. */
export const TryAgain = ({ onPress, carded }: Props) => (
  <View style={[styles.row, carded && styles.card]}>
    <Text style={[styles.text, { color: useContext(Look).faintText }]}>{I18n.t('component.loadFailed')}</Text>
    <Chip text={I18n.t('component.tryAgain')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12 },
  card: { padding: 16, borderRadius: 12, backgroundColor: Colors.white },
  text: { ...Styles.size_12, flexShrink: 1 },
});
