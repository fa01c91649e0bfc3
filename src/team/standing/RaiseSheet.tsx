/*
 * Asks the user to confirm a raise, showing the present limit and the one it would become side by
 * side. It sends nothing itself: the button calls onAgree, and whoever opened the sheet does the
 * rest.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { fillIn } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RaiseOffer } from './raiseOffer';

/**
 * The offer is the one that was pressed, handed over as a value, so the numbers stay put while the
 * sheet is open. Its tries are those already used: with 2 of 3 left the title ends in "(1/3)".
 */
type Props = { offer: RaiseOffer; onAgree: () => void };

/** Offers to raise the limit on trial. */
export const RaiseSheet = ({ offer: { now, goal, tries }, onAgree }: Props) => (
  <Sheet
    title={`${I18n.t('team.changeTeamNumber')} (${tries})`}
    foot={<SheetButton title={I18n.t('team.agreed')} onPress={onAgree} />}
  >
    <Text style={styles.text}>{fillIn(I18n.t('team.changeTeamText'), goal)}</Text>
    <View style={styles.limits}>
      <Limit count={now} name={I18n.t('team.thisMoment')} />
      <Image source={require('@/res/my/my_route_button.png')} style={styles.arrow} />
      <Limit count={goal} name={I18n.t('team.afterAdd')} />
    </View>
  </Sheet>
);

/**
 * Both limits have the same fixed width, so the arrow stays in the middle however many digits the
 * counts have.
 */
const Limit = ({ count, name }: { count: number; name: string }) => (
  <View style={styles.limit}>
    <Text style={styles.count}>{count}</Text>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  limits: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  arrow: { marginTop: 8 },
  limit: { width: 110, alignItems: 'center', gap: 4 },
  count: { ...Styles.size_28, fontWeight: '700' },
  name: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_808080 },
});
