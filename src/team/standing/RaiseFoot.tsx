/*
 * Shows how many members the limit has lost since last month, with a button to win them back. It
 * reads the shared team record itself and appears once raiseOffer finds an offer there; the page
 * supplies what a press does.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { earnings } from '@/income/earnings';
import { Period } from '@/income/periods';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/Colors';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type RaiseOffer, raiseOffer } from './raiseOffer';

/** Offers to raise the limit, where it can be. It comes late, and at the foot of the page it moves nothing. */
export const RaiseFoot = observer(function RaiseFoot({ onPress }: { onPress: (offer: RaiseOffer) => void }) {
  const offer = raiseOffer(earnings.in[Period.all].data?.stats);
  // Covers a team still loading as well as one with nothing to raise. Past this line goal is
  // greater than now, so the difference in the text is positive: 50 - 30 gives 20.
  if (!offer) return null;
  return (
    <PageFoot style={styles.foot}>
      <Text style={styles.text}>{I18n.t('team.fewerMember', { name: offer.goal - offer.now })}</Text>
      <PillButton title={I18n.t('team.addMoreMember')} onPress={() => onPress(offer)} />
    </PageFoot>
  );
});

const styles = StyleSheet.create({
  foot: { ...Styles.row, gap: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  text: { ...Styles.size_12, flex: 1, color: Colors.red_FA0C43 },
});
