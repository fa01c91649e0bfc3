/*
 * Shows a dialog that names the inviter and lets the progress rise from 0 to `BOOST` percent. The
 * number and the bar are animated separately: `Counter` keeps its own state, so its steps don't
 * render the rest of the card again. Closing is left to the parent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { CloseCross } from '@/ui/overlays/CloseCross';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { BOOST } from './nextNotice';

/**
 * Either field can be missing, so both pass through `asText` before they are shown.
 */
export type Inviter = { userHead?: string; tiktokUserName?: string };

/** Good news for who was invited: the inviter has given the new room a start. */
export const BoostCard = ({ inviter, onClose }: { inviter: Inviter; onClose: () => void }) => (
  <View style={styles.dialog} role="dialog" aria-modal>
    <View style={[Styles.dialog, styles.card]}>
      <Avatar head={asText(inviter.userHead)} size={48} />
      <Text style={styles.text}>
        {asText(inviter.tiktokUserName)} {I18n.t('active.component.expediteProgress')}
        {'  '}
        <Text style={styles.bold}>{BOOST}%</Text>
      </Text>
      <View style={styles.row}>
        <Text>{I18n.t('active.detail.progress')}</Text>
        <Text style={styles.faint}>
          <Counter />
          /100%
        </Text>
      </View>
      <ProgressBar share={BOOST / 100} grows style={styles.bar} />
    </View>
    <CloseCross onClose={onClose} />
  </View>
);

/** Counts up within a second. */
function Counter() {
  const [count, setCount] = useState(0);
  // Each step sets one timer, and the new count runs the effect again for the next.
  useEffect(() => {
    // The end is found by equality in steps of 1, so `BOOST` has to be a whole number and not
    // negative; otherwise the counting would never stop.
    if (count === BOOST) return;
    // The second is shared among the steps: were `BOOST` 50, each would take 20 ms.
    const timer = setTimeout(() => setCount(count + 1), 1000 / BOOST);
    // Also stops the counting when the card is closed early.
    return () => clearTimeout(timer);
  }, [count]);
  return <Text style={styles.bold}>{count}</Text>;
}

const styles = StyleSheet.create({
  dialog: { width: '100%', alignItems: 'center' },
  card: { alignItems: 'center', gap: 12, padding: 20 },
  text: { lineHeight: 20, textAlign: 'center' },
  row: { ...Styles.between, alignSelf: 'stretch', gap: 8, marginTop: 4 },
  faint: { color: Colors.gray_999 },
  bold: { fontWeight: '700', color: Colors.red_FA0C43 },
  bar: { alignSelf: 'stretch', height: 8 },
});
