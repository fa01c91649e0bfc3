import { createContext, useContext } from 'react';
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

/** Whether the page's list has failed, too. It says so, and its button tries everything again. */
export const ListFailed = createContext(false);

/** Stands in a part of a page that couldn't be loaded. */
export function TryAgain({ onPress, carded }: Props) {
  const { faintText } = useContext(Look);
  if (useContext(ListFailed)) return null;
  return (
    <View style={[styles.row, carded && styles.card]}>
      <Text style={[styles.text, { color: faintText }]}>{I18n.t('component.loadFailed')}</Text>
      <Chip text={I18n.t('component.tryAgain')} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.between, gap: 12 },
  card: { padding: 16, borderRadius: 12, backgroundColor: Colors.white },
  text: { ...Styles.size_12, flexShrink: 1 },
});
