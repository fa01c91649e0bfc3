/*
 * Shows one ledger record with its name, time and amount. `kindOf` supplies the name and what a
 * press opens, `amountOf` the text of the amount. `memo` skips a new render while the same record
 * object is passed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { IncomeRecord } from '../records';
import { amountOf, kindOf } from './recordKinds';

/** A movement of the user's money. A press explains it. */
export const RecordRow = memo(function RecordRow({ record }: { record: IncomeRecord }) {
  // Undefined for a type that `kinds` doesn't have. The row then shows just its time, without
  // name, amount or press handler, instead of failing.
  const kind = kindOf(record);
  return (
    <UIButton style={styles.row} onPress={kind && (() => kind.open(record))}>
      <View style={styles.texts}>
        <Text>{kind && I18n.t(kind.name)}</Text>
        <Text style={styles.time}>{formatDate(record.createTime)}</Text>
      </View>
      <Text style={styles.amount}>{kind && amountOf(record)}</Text>
    </UIButton>
  );
});

const styles = StyleSheet.create({
  row: {
    ...Styles.between,
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  texts: { flex: 1, gap: 6 },
  time: { ...Styles.size_12, color: Colors.gray_999 },
  amount: { fontWeight: '700' },
});
