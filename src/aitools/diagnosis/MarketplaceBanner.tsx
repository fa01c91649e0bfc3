/*
 * A row that opens `OpenCreatorPage` when pressed. It checks nothing itself: its owner decides
 * when it appears, as the result page does for a record without `creatorStatus`.
 */
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Leads whoever hasn't joined TikTok's creator marketplace to what is missing. */
export const MarketplaceBanner = () => (
  <UIButton style={styles.banner} onPress={() => NavigationService.navigate('OpenCreatorPage')}>
    <Text style={styles.text}>{I18n.t('diagnosis.accessTiktok')}</Text>
    <Image source={require('@/res/my/my_route_button.png')} tintColor={Colors.red_FA0C43} />
  </UIButton>
);

/**
 * `text` takes the width that the image leaves, so a long translation wraps beside it.
 */
const styles = StyleSheet.create({
  banner: {
    ...Styles.row,
    gap: 12,
    marginTop: 20,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.red_fff2f2,
  },
  text: { flex: 1, lineHeight: 20, color: Colors.red_FA0C43 },
});
