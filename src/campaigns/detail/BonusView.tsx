/*
 * Shows the award of a campaign and, when a part of it is paid in advance, the two payments it
 * falls into. The terms come from the caller, already worked out, and finalPayment gives the
 * second amount. With a deposit, the award line turns into a button that opens an explanation.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { finalPayment } from '../finalPayment';
import type { TaskTerms } from '../records';

/** What a campaign pays. Some pay a part of it before the videos are made. */
export function BonusView({ terms }: { terms: TaskTerms }) {
  const { award, prepaidAward } = terms;
  // A deposit of 0 counts as none, so the two parts and the explanation stay away.
  const hasDeposit = sumOf(prepaidAward) > 0;
  // Built once for both layouts: bare in a View, or inside the button.
  const bonus = (
    <>
      <Text style={styles.label}>{I18n.t('mission.bonus')}</Text>
      <Text style={styles.award} numberOfLines={1}>
        {ifKnown(award, moneyText)}
      </Text>
    </>
  );
  if (!hasDeposit) return <View style={styles.line}>{bonus}</View>;
  return (
    <View>
      <UIButton style={styles.line} onPress={explain}>
        {bonus}
        <Image source={require('@/res/home/Mission/wenhao.png')} />
      </UIButton>
      <View style={styles.parts}>
        <View collapsable={false} style={styles.part}>
          <Text style={styles.partName}>{I18n.t('mission.dp')}</Text>
          <Text style={styles.partAmount}>{moneyText(prepaidAward)}</Text>
        </View>
        <View collapsable={false} style={styles.part}>
          <Text style={styles.partName}>{I18n.t('mission.repayment')}</Text>
          <Text style={styles.partAmount}>{finalPayment(terms)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The texts are looked up at the press, not when the module loads, so they follow the language of
 * that moment.
 */
const explain = () =>
  showAlert({
    title: I18n.t('mission.prizeExplain'),
    text: I18n.t('mission.prizeExplainText'),
    buttons: [{ title: I18n.t('ok') }],
  });

/**
 * In `line`, flex-start keeps the button as wide as its contents, so the empty space beside it
 * doesn't react to touches. The award may shrink, which cuts a long amount to its one line.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, alignSelf: 'flex-start', gap: 8, minHeight: 44 },
  label: { ...Styles.size_12, color: Colors.gray_808080 },
  award: { ...Styles.size_24, flexShrink: 1, fontWeight: '700', color: Colors.red_FA0C43 },
  parts: { flexDirection: 'row', borderRadius: 4, backgroundColor: Colors.gray_F7F7F7 },
  part: { flex: 1, gap: 4, padding: 10 },
  partName: { ...Styles.size_12, color: Colors.gray_808080 },
  partAmount: { fontWeight: '600' },
});
