import type { Animated } from 'react-native';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { NavBar } from '@/ui/NavBar';
import { PictureBar } from '@/ui/PictureBar';

type Props = {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  hasPictures: boolean;
};

/** The header of a campaign's page, with the way to the rules. It lets the campaign's pictures through, if there are any. */
export function CampaignBar({ scrolled, hasPictures }: Props) {
  const title = I18n.t('mission.detalCampaign');
  if (!hasPictures) return <NavBar title={title} renderRight={renderRules()} />;
  return <PictureBar title={title} scrolled={scrolled} fade={[0, 20]} renderRight={renderRules} />;
}

const renderRules = (tintColor?: string) => (
  <UIButtonWithImage
    source={require('@/res/nav/question.png')}
    tintColor={tintColor}
    label={I18n.t('mission.campaignRule')}
    btnStyle={styles.button}
    onPress={() => NavigationService.navigate('CampaignRulesPage')}
  />
);

const styles = StyleSheet.create({
  button: { padding: 11 },
});
