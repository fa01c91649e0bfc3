/*
 * Shows the user's whole balance and, below it, two parts to press: the amount that can be
 * withdrawn and the estimated one. The amounts come from `UserModel` inside an `observer`, so the
 * card can follow changes of the user info without getting it from its parent. It doesn't start a
 * withdrawal itself but calls `onWithdraw`, while the other part goes straight to `FrozenPage`.
 * Both are drawn by `Part`, which takes the one with an `action` for the main one.
 */
import { observer } from 'mobx-react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { type MoneyAmount, moneyText } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { fittingSize } from '@/ui/fittingSize';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { balanceOf, estimatedOf } from '../balance';

/** All the user's money. What is settled can be withdrawn; a press on the rest shows what it comes from. */
export const BalanceCard = observer(function BalanceCard({ onWithdraw }: { onWithdraw: () => void }) {
  // Has to be read while rendering, because `observer` tracks only what is read then.
  const { userInfo } = UserModel;
  return (
    <View style={styles.card}>
      <Text style={styles.caption}>{I18n.t('myIncome.cashback')}</Text>
      <Text style={styles.total}>{moneyText(balanceOf(userInfo))}</Text>
      <View style={styles.parts}>
        <Part
          name={I18n.t('myIncome.availableBalance')}
          amount={userInfo.unlockCoin}
          icon={require('@/res/my/withdraw/out.png')}
          action={I18n.t('myIncome.drawMoney')}
          onPress={onWithdraw}
        />
        <Part
          name={I18n.t('myIncome.estCashback')}
          amount={estimatedOf(userInfo)}
          icon={require('@/res/my/info_arrow.png')}
          onPress={() => NavigationService.navigate('FrozenPage')}
        />
      </View>
    </View>
  );
});

type PartProps = {
  name: string;
  /**
   * Passed on to `moneyText` even if undefined, so the text for a missing amount is decided there.
   */
  amount?: MoneyAmount;
  icon: ImageProps['source'];
  /** What the page's main button does, for those who don't see its icon. */
  action?: string;
  onPress: () => void;
};

/**
 * An `action` does two things: it labels the icon for screen readers and turns the part red with
 * white text. Without one, `action && …` gives undefined, which React Native skips in a list of
 * styles.
 */
function Part({ name, amount, icon, action, onPress }: PartProps) {
  // Formatted once, since the font size is worked out from the very string that is shown. That
  // size stands after `styles.amount` in the list, as later styles win over earlier ones.
  const text = moneyText(amount);
  return (
    <UIButton style={[styles.part, action && styles.mainPart]} onPress={onPress}>
      <View style={styles.name}>
        <Text style={[styles.caption, action && styles.white]}>{name}</Text>
        <Image source={icon} accessibilityLabel={action} />
      </View>
      <Text style={[styles.amount, { fontSize: fittingSize(text, 128, 16) }, action && styles.white]}>{text}</Text>
    </UIButton>
  );
}

/**
 * `mainPart` and `white` override other styles, so they must come after `part` and `caption` where
 * they are combined. `flexShrink` lets a long name give way to the icon beside it.
 */
const styles = StyleSheet.create({
  card: {
    margin: 16,
    marginBottom: 0,
    padding: 12,
    borderRadius: 12,
    ...gradient('linear-gradient(135deg, #FFF3F5, #FFDDE5)'),
  },
  total: { ...Styles.size_28, marginTop: 4, marginBottom: 12, fontWeight: '700', color: Colors.red_FA0C43 },
  caption: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_666 },
  parts: { flexDirection: 'row', gap: 8 },
  part: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  mainPart: { backgroundColor: Colors.red_FA0C43 },
  name: { ...Styles.between, alignItems: 'flex-start', gap: 4 },
  amount: { ...Styles.size_16, fontWeight: '700' },
  white: { color: Colors.white },
});
