/*
 * Shows the month's sales above the member limit and the date it holds until. The sales come from
 * monthSales and the limit from the all-time earnings record; the card reads both and loads
 * neither, and as an observer it draws again when they change.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { earnings } from '@/income/earnings';
import { FigureView } from '@/income/FigureView';
import { Period } from '@/income/periods';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { memberLimit } from '../memberLimit';
import { monthSales } from './limits';
import { raiseOffer } from './raiseOffer';

/** What the team has sold this month, and how many members it may have until the month ends. */
export const LimitCard = observer(function LimitCard() {
  // Undefined until the sales are loaded, which leaves the figure without a value instead of
  // showing zero.
  const sales = monthSales.data?.stats;
  // Two kinds of nothing are kept apart here: without a team an outline holds the place, while a
  // team for which memberLimit gives undefined reads as not bound. The arrow appears under the
  // same condition as the offer in RaiseFoot.
  const team = earnings.in[Period.all].data?.stats;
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
          {I18n.t('team.teamBoundaries')} : {team && (memberLimit(team) ?? I18n.t('team.notBound'))}
        </Text>
        {!team && <Outline width={24} />}
        {raiseOffer(team) && <Image source={require('@/res/income/down_red.png')} />}
        <Text style={styles.until}>
          {I18n.t('team.applyTo')} {dayjs().endOf('month').format('D-M-YYYY')}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...Styles.card, padding: 16 },
  line: { ...Styles.row, flexWrap: 'wrap', gap: 6 },
  limit: { flexShrink: 1, fontWeight: '500' },
  until: { ...Styles.size_12, marginLeft: 'auto', color: Colors.gray_808080 },
});
