/*
 * Draws one change of points: the remark and signed amount above, the date below, and for types 1
 * and 2 a way to the product id. It keeps no state. A press passes the record's id to `onOpen`,
 * and the owner answers by setting `isOpen`, which swaps the button for the id itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoreRecord } from '@/account/records';
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { amountText } from '@/app/tools/money';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  record: ScoreRecord;
  /** Whether the product that the points concern is shown. */
  isOpen: boolean;
  onOpen: (id: number) => void;
};

/**
 * `memo` skips rows whose props are the same as before, so `onOpen` should be a lasting function,
 * as it is in `ScorePage`.
 */
export const ScoreRow = memo(function ScoreRow({ record, isOpen, onOpen }: Props) {
  const { id, type, value, remark, productId, createTime } = record;
  // Zero counts as no gain. 50 gets a plus and the `gain` colour, which wins by standing later in
  // the style array; -50 gets neither.
  const isGain = value > 0;
  const concernsProduct = type === 1 || type === 2;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.remark}>{remark}</Text>
        <Text style={[styles.value, isGain && styles.gain]}>
          {isGain && '+'}
          {amountText(value, true)}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.faint}>{formatDate(createTime)}</Text>
        {concernsProduct && !isOpen && (
          <UIButtonWithImage
            source={require('@/res/my/score_arrow.png')}
            label={I18n.t('my.productId')}
            btnStyle={styles.arrow}
            onPress={() => onOpen(id)}
          />
        )}
      </View>
      {concernsProduct && isOpen && (
        <Text style={styles.faint}>
          {I18n.t('my.productId')}: {productId}
        </Text>
      )}
    </View>
  );
});

/**
 * The padding of `arrow` enlarges the area that takes a press, and its equal negative margin keeps
 * the line from growing.
 */
const styles = StyleSheet.create({
  row: { gap: 6, marginHorizontal: 16, paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  line: { ...Styles.between, gap: 12 },
  remark: { flex: 1 },
  value: { fontWeight: '600', color: '#E51716' },
  gain: { color: '#4F7F00' },
  faint: { ...Styles.size_12, color: Colors.gray_999 },
  arrow: { margin: -14, padding: 14 },
});
