/*
 * Draws a wide button that opens the page of exclusive products. A single flag picks the tag and
 * the picture and travels on to that page as a parameter, so banner and page start from the same
 * answer. Who may see the banner isn't checked here: without a boss status the user gets the
 * Tollan Pro variant, so the choice to show it belongs to the caller.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Leads a Marbel or a Tollan Pro to the products that are only for them. */
export const MarbelBanner = observer(function MarbelBanner() {
  // Turns a missing or zero status into a plain false, which the page then gets as its parameter.
  const isBoss = !!UserModel.userInfo.bossStatus;
  return (
    <UIButton style={styles.banner} onPress={() => NavigationService.navigate('ExclusiveProductsPage', { isBoss })}>
      <View style={styles.texts}>
        <Text style={styles.tag}>{I18n.t(isBoss ? 'marbel.marbel' : 'marbel.marbelTollanPro')}</Text>
        <Text style={styles.text}>{I18n.t('marbel.highCampaign')}</Text>
      </View>
      <Image
        source={isBoss ? require('@/res/my/black/intro_marbel.png') : require('@/res/my/black/intro_tollan_pro.png')}
        style={styles.picture}
      />
    </UIButton>
  );
});

/**
 * The colours are fixed rather than taken from Look, so the banner is the same in light and dark.
 * The tag hides its overflow so that its background is clipped to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    ...Styles.between,
    height: 56,
    marginHorizontal: 12,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 8,
    ...gradient('linear-gradient(90deg, #202022, #4A3A1E)'),
  },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 4 },
  tag: {
    ...Styles.size_10,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontWeight: '600',
    color: '#5B3A00',
    backgroundColor: '#FFD27A',
  },
  text: { ...Styles.size_12, color: Colors.white },
  picture: { width: 52, height: 52 },
});
