/*
 * Puts the turning totals beside a picture button that opens the guide. It takes no props, as
 * `TotalsTicker` reads its own data from `earnings`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TotalsTicker } from './TotalsTicker';

/** The totals, and the way to earn more. */
export const IncomeHead = () => (
  <View style={styles.head}>
    <TotalsTicker />
    <UIButton style={styles.guide} onPress={() => NavigationService.navigate('IncomeGuidePage')}>
      <Image source={require('@/res/income/pic.png')} style={styles.picture} />
      <Text style={styles.more} numberOfLines={1}>
        {I18n.t('income.wayMoreMoney')}
      </Text>
    </UIButton>
  </View>
);

/**
 * There is no background here: the white text relies on the dark gradient that `IncomePage` lays
 * behind the head.
 */
const styles = StyleSheet.create({
  head: { ...Styles.row, gap: 8, paddingHorizontal: 16 },
  guide: { alignItems: 'center' },
  picture: { width: 84, height: 68 },
  more: { ...Styles.size_12, fontWeight: '600', textAlign: 'center', color: Colors.white },
});
