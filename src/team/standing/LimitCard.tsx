import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { earnings } from '@/income/earnings';
import { FigureView } from '@/income/FigureView';
import { Period } from '@/income/periods';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { memberLimit } from '../memberLimit';
import { monthSales } from './limits';
import { type RaiseOffer, raiseOffer } from './raiseOffer';

/** What the team has sold this month, and how many members it may have until the month ends. */
export const LimitCard = observer(function LimitCard({ onRaise }: { onRaise: (offer: RaiseOffer) => void }) {
  const sales = monthSales.data?.stats;
  const team = earnings.in[Period.all].data?.stats;
  const offer = raiseOffer(team);
  return (
    <View style={styles.card}>
      <FigureView
        large
        title={I18n.t('team.totalEstMonths')}
        explanation={I18n.t('team.totalEstMonthsText')}
        value={sales && moneyText(sumOf(sales.gmvEst, sales.lowerGmvEst))}
      />
      <View style={styles.line}>
        <Text style={styles.limit}>
          {I18n.t('team.teamBoundaries')} : {memberLimit(team) ?? I18n.t('team.notBound')}
        </Text>
        {offer && <Image source={require('@/res/income/down_red.png')} />}
        <Text style={styles.until}>
          {I18n.t('team.applyTo')} {dayjs().endOf('month').format('D-M-YYYY')}
        </Text>
      </View>
      {offer && (
        <View style={styles.line}>
          <Text style={styles.fewer}>{I18n.t('team.fewerMember', { name: offer.goal - offer.now })}</Text>
          <PillButton title={I18n.t('team.addMoreMember')} onPress={() => onRaise(offer)} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...Styles.card, padding: 16 },
  line: { ...Styles.row, gap: 6 },
  limit: { flexShrink: 1, fontWeight: '500' },
  until: { ...Styles.size_12, flexShrink: 1, marginLeft: 'auto', textAlign: 'right', color: Colors.gray_808080 },
  fewer: { ...Styles.size_12, flex: 1, color: Colors.red_FA0C43 },
});
