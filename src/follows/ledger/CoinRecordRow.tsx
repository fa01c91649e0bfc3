/*
 * Draws one movement of coins: what caused it, when, and how many coins it moved. The component is
 * memoized, so it renders again only for another record object; a record changed in place would go
 * unnoticed.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CoinSource, type GoldRecord } from '../records';

/**
 * A source without an entry here still gets its row, with time and value but no name.
 */
const names: Record<number, TextKey> = {
  [CoinSource.topUp]: 'interlock.refill',
  [CoinSource.followers]: 'interlock.tradeFollowers',
  [CoinSource.follow]: 'interlock.follow',
  [CoinSource.lostFollow]: 'interlock.unFollow',
  [CoinSource.newUserGift]: 'interlock.newUserGift',
  [CoinSource.questionnaire]: 'interlock.questionnaireGift',
};

/** A movement of the user's coins. */
export const CoinRecordRow = memo(function CoinRecordRow({ record }: { record: GoldRecord }) {
  // `value` is shown as it came: 50 spent coins read "-50", while 50 received ones get no plus
  // sign.
  const { type, value, createTime } = record;
  // Undefined for a type that isn't listed, which is why it is checked before it is translated.
  const name = names[type];
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text>{name && I18n.t(name)}</Text>
        <Text style={styles.time}>{formatDate(createTime)}</Text>
      </View>
      <Text style={styles.value}>{value}</Text>
      <Image source={require('@/res/interlock/coin.png')} style={styles.coin} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...Styles.row,
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  texts: { flex: 1, gap: 6, marginRight: 8 },
  time: { ...Styles.size_12, color: Colors.gray_999 },
  value: { fontWeight: '700' },
  coin: { width: 18, height: 18 },
});
