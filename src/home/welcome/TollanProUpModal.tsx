/*
 * Shows a card with a picture, a title, a short text and a link to the benefits. Pressing the link
 * closes the card through the overlay's context before it navigates.
 */
import { useContext } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { CardModal } from '@/ui/overlays/CardModal';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

export function TollanProUpModal() {
  const close = useContext(CloseOverlay);
  // If close gives false, the navigation is skipped.
  const showBenefits = () => close() && NavigationService.navigate('MarbelIntroductionPage');
  return (
    <CardModal picture={require('@/res/my/black/intro_tollan_pro.png')} title={I18n.t('marbel.upTitle')}>
      <Text style={styles.text}>{I18n.t('marbel.upDesc')}</Text>
      <UIButton style={styles.benefits} onPress={showBenefits}>
        <Text style={styles.benefitsText}>{I18n.t('marbel.upBtnText')}</Text>
        <Image source={require('@/res/good/info_level.png')} />
      </UIButton>
    </CardModal>
  );
}

/**
 * The padding of 14 widens the area that can be pressed, and the negative margins take back part
 * of the space: 12 remain above the link's content and 6 below.
 */
const styles = StyleSheet.create({
  text: { ...Styles.size_12, marginTop: 8, textAlign: 'center', color: Colors.gray_666 },
  benefits: { ...Styles.row, marginTop: -2, marginBottom: -8, padding: 14 },
  benefitsText: { ...Styles.size_12, color: Colors.red_FA0C43 },
});
