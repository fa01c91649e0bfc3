/*
 * Shows the country's picture guide for joining the marketplace, with one button that opens the
 * TikTok app. The picture's height of 1168 is measured at a width of 375.
 */
import { StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { MainButton } from '@/ui/buttons/MainButton';
import { TiktokGuide } from './TiktokGuide';

/** Explains how to join TikTok's creator marketplace. */
export const OpenCreatorPage = () => (
  <TiktokGuide title={I18n.t('goods.signUp')} guide={countryPicture('openCreator')} height={1168}>
    <MainButton title={I18n.t('goods.registeTiktok')} onPress={TikTokHelper.openTiktokApp} style={styles.button} />
  </TiktokGuide>
);

/**
 * Lets the button fill the row at the foot of `TiktokGuide`.
 */
const styles = StyleSheet.create({
  button: { flex: 1 },
});
