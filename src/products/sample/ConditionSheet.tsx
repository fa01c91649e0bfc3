/*
 * Lays out the outcome of a check for a free sample: a picture and a sentence for the whole, then
 * a row for each condition, and a button at the foot. It decides nothing itself, since the
 * verdict, the conditions and the effect of the button all come from the caller.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Condition } from './conditions';

type Props = {
  /**
   * Not derived from the conditions: the picture and the sentence follow this value even if a row
   * below says otherwise.
   */
  eligible: boolean;
  conditions: Condition[];
  /** What stands above the button. */
  children?: ReactNode;
  /**
   * The button has the same title in both cases. SampleButton passes a free choice to who is
   * eligible, and the way to pay with points to who isn't.
   */
  onConfirm: () => void;
};

/** Tells which conditions for a free sample the user meets. Who doesn't meet all can still pay with points. */
export function ConditionSheet({ eligible, conditions, children, onConfirm }: Props) {
  return (
    <Sheet
      heading={<Image source={eligible ? pictures.eligible : pictures.notEligible} style={styles.picture} />}
      foot={
        <>
          {children}
          <SheetButton title={I18n.t('goods.submissionConfirmation')} onPress={onConfirm} />
        </>
      }
    >
      <Text style={styles.text}>
        {I18n.t(eligible ? 'goods.sampleAccepted' : 'goods.unEligible')}{' '}
        <Text style={styles.rules} onPress={() => NavigationService.navigate('SampleRulePage')}>
          {I18n.t('goods.seeRule')}
        </Text>
      </Text>
      {conditions.map(renderCondition)}
    </Sheet>
  );
}

/**
 * The place serves as key, which suffices as long as the rows keep no state of their own. What is
 * lacking is told only where the condition isn't met.
 */
const renderCondition = ({ isMet, text, lack }: Condition, place: number) => (
  <View key={place} style={styles.condition}>
    <Image source={isMet ? pictures.met : pictures.notMet} />
    <View style={styles.words}>
      <Text style={Styles.size_14}>{text}</Text>
      {!isMet && <Text style={styles.lack}>{lack}</Text>}
    </View>
  </View>
);

/**
 * The bundler resolves `require` only for literal paths, so the pictures are listed here and
 * chosen by name instead of building a path.
 */
const pictures = {
  eligible: require('@/res/good/sampel_success.png'),
  notEligible: require('@/res/good/sampel_fail.png'),
  met: require('@/res/good/icon_success.png'),
  notMet: require('@/res/good/icon_fail.png'),
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 16 },
  text: { marginBottom: 8, lineHeight: 20, color: Colors.gray_666 },
  rules: { color: Colors.red_FA0C43 },
  condition: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  words: { flex: 1, gap: 4 },
  lack: { ...Styles.size_12, color: Colors.gray_999 },
});
