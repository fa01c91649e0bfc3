/*
 * Draws a small translated label on a red gradient, at least 74 wide and wider if its text needs
 * it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The label "High commissions" that every product wears. */
export function GoodsCommissionTag({ viewStyle }: { viewStyle?: StyleProp<ViewStyle> }) {
  // The caller's style comes last and wins where both set a value: CashBackView turns the bottom
  // margin of 4 into 0 this way.
  return (
    <View style={[styles.tag, viewStyle]}>
      <Text style={styles.text} numberOfLines={1}>
        {I18n.t('goods.highCommission')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    ...Styles.center,
    alignSelf: 'flex-start',
    height: 18,
    minWidth: 74,
    marginBottom: 4,
    paddingHorizontal: 6,
    borderRadius: 2,
    ...gradient('linear-gradient(90deg, #E83962, #E85E58)'),
  },
  text: { ...Styles.size_10, fontWeight: '500', color: Colors.white },
});
