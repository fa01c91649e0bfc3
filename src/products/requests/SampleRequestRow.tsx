/*
 * Draws one request as a card, and a tap opens the request's page with the very record the card
 * was drawn from. The label comes from cardState, but the parcel buttons from isOnItsWay, which is
 * stricter: with checkStatus 0 and sendStatus 1 the card reads 'my.sent' and still has no buttons.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { formatDate } from '@/app/tools/dates';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ReceiveApply } from '../records';
import { pointsOf } from '../sample/pointsOf';
import { cardState, isOnItsWay } from './applyState';
import { ParcelButtons } from './ParcelButtons';

/** One request for a sample. */
export const SampleRequestRow = memo(function SampleRequestRow({ item }: { item: ReceiveApply }) {
  // Because of memo, a card is drawn again only when it gets another object as its item; a record
  // changed in place would leave it as it was. Type 1 shows a price in points, any other type
  // counts as a free sample.
  return (
    <UIButton
      style={styles.card}
      onPress={() => NavigationService.navigate('SampleRequestPage', { data: item, id: item.goodsId })}
    >
      <View style={styles.top}>
        <Text style={styles.time}>{formatDate(item.createTime)}</Text>
        {renderState(item)}
      </View>
      <View style={styles.product}>
        <Picture url={item.productImage} askWidth={300} style={styles.picture} />
        <View style={styles.words}>
          <Text numberOfLines={2}>{item.productName}</Text>
          <Text style={styles.sku}>{item.sku}</Text>
          {item.type === 1 ? (
            <Text style={styles.price}>{`${I18n.t('my.point')} ${pointsOf(item.price)}`}</Text>
          ) : (
            <View style={styles.gift}>
              <Image source={require('@/res/my/gift.png')} />
              <Text style={styles.price}>{I18n.t('my.freeSample')}</Text>
            </View>
          )}
        </View>
      </View>
      {isOnItsWay(item) && <ParcelButtons apply={item} />}
    </UIButton>
  );
});

function renderState(item: ReceiveApply) {
  // The state is a translation key as well, so it can be shown without a further table.
  const state = cardState(item);
  if (state !== 'fail') return <Text>{I18n.t(state)}</Text>;
  // The reason comes with the record, so a tap needs no request.
  const explain = () => showAlert({ title: I18n.t('my.reasonFail'), text: item.remark });
  return (
    <UIButton style={styles.failed} onPress={explain}>
      <Text>{I18n.t('fail')}</Text>
      <Image source={require('@/res/my/address_error.png')} />
    </UIButton>
  );
}

/**
 * In `failed` the negative margin gives a touch area 44 high without a higher row: the layout
 * counts 44 - 24 = 20. The horizontal padding of 12 puts the text back where it would stand
 * without the margin.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginHorizontal: 12, marginBottom: 8, borderRadius: 4 },
  top: { ...Styles.between, gap: 12 },
  time: { ...Styles.size_12, color: Colors.gray_999 },
  failed: { ...Styles.row, gap: 4, minHeight: 44, margin: -12, paddingHorizontal: 12 },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 90, height: 90, borderRadius: 4 },
  words: { flex: 1, gap: 6 },
  sku: { ...Styles.size_12, color: Colors.gray_999 },
  price: { color: Colors.red_FA0C43 },
  gift: { ...Styles.row, gap: 4 },
});
