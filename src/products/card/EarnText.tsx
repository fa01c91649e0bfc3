/*
 * Draws one red line with a label and the amount that productEarnAmount gives for the product, or
 * nothing while AppModel.reviewing is set.
 */
import { observer } from 'mobx-react';
import type { StyleProp, TextStyle } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';
import { productEarnAmount } from '../productEarnAmount';
import type { EarningsPerPiece } from '../records';

/**
 * Without a label, 'home.get' is translated anew at each render. The caller's style comes last, so
 * it can override the red.
 */
type Props = { product: EarningsPerPiece; label?: string; style?: StyleProp<TextStyle> };

/** "Get Rp1.800": what the user earns per piece. The stores' reviewers don't see it. */
export const EarnText = observer(function EarnText({ product, label = I18n.t('home.get'), style }: Props) {
  if (AppModel.reviewing) return null;
  return (
    <Text style={[{ color: Colors.red_FA0C43 }, style]} numberOfLines={1}>
      {label} {moneyText(productEarnAmount(product))}
    </Text>
  );
});
