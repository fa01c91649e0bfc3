import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Count, CountRow } from '@/ui/display/CountRow';
import { ListFailed, TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title?: string;
  /** Rows of figures. */
  counts?: readonly (readonly Count[])[];
  /** After a failure. Where the page's list has failed, too, the card goes. */
  onTryAgain?: () => void;
  children?: ReactNode;
};

/** What a member's page tells of them, under a heading. */
export function MemberCard({ title, counts = [], onTryAgain, children }: Props) {
  if (useContext(ListFailed) && onTryAgain) return null;
  return (
    <View style={styles.card}>
      {title && <Text style={styles.title}>{title}</Text>}
      {onTryAgain && <TryAgain onPress={onTryAgain} />}
      {!onTryAgain && children}
      {!onTryAgain && counts.map((row, index) => <CountRow key={index} counts={row} style={styles.counts} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...Styles.card, gap: 10, marginTop: 8, marginHorizontal: 12 },
  title: { ...Styles.size_16, fontWeight: '600' },
  counts: { marginHorizontal: 0, borderRadius: 8 },
});
