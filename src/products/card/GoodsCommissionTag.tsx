import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The label "High commissions" that every product wears. */
export function GoodsCommissionTag({ viewStyle }: { viewStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.tag, viewStyle]}>
      <Text style={styles.text} numberOfLines={1}>
        {I18n.t('goods.highCommission')}
      </Text>
    </View>
  );
}

// A gradient of its own view would measure itself, once for every card of a list.
const gradient = 'linear-gradient(90deg, #E83962, #E85E58)';

const styles = StyleSheet.create({
  tag: {
    ...Styles.center,
    alignSelf: 'flex-start',
    height: 18,
    minWidth: 74,
    marginBottom: 4,
    paddingHorizontal: 6,
    borderRadius: 2,
    ...Platform.select({ web: { backgroundImage: gradient }, default: { experimental_backgroundImage: gradient } }),
  },
  text: { ...Styles.size_10, fontWeight: '500', color: Colors.white },
});
