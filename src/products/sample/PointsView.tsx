/*
 * Shows the price in points above the user's balance. As an observer it is drawn again when
 * observable user data it has read changes, so the balance can follow an update while the view is
 * open.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { amountText, type MoneyAmount, sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** What a sample costs in points, once that is known, and how many the user has. */
export const PointsView = observer(function PointsView({ price }: { price?: MoneyAmount }) {
  // A missing count of sales is taken as 0 and so gets the same wording as a user without sales.
  const { score, salesCount = 0 } = UserModel.userInfo;
  const balance = salesCount > 0 ? `${I18n.t('goods.pointAvailable')}: ` : I18n.t('goods.freeRemaining');
  // A price that is missing or 0 leaves its line out, while the balance is shown in any case.
  return (
    <View style={styles.lines}>
      {sumOf(price) > 0 && (
        <Text>
          {I18n.t('goods.requiredPoint')}
          <Text style={styles.price}>{amountText(price)}</Text>
        </Text>
      )}
      <Text style={styles.balance}>{balance + amountText(score, true)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 4 },
  price: { color: Colors.red_FA0C43 },
  balance: { ...Styles.size_12, color: Colors.gray_666 },
});
