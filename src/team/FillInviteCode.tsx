import { StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { PictureCard } from '@/ui/display/PictureCard';

/** Offers to enter an inviter's code. Show it while `showFillInviteCode()` holds. */
export const FillInviteCode = () => (
  <PictureCard picture={countryPicture('inviteBg')} style={styles.banner}>
    <UIButtonWithImage
      source={countryPicture('inviteBtn')}
      label={I18n.t('my.enterCode')}
      btnStyle={styles.button}
      imageStyle={styles.buttonPicture}
      onPress={() => NavigationService.navigate('InviterCodePage')}
    />
  </PictureCard>
);

// The button grows with the picture: the words there leave just enough room for it.
const styles = StyleSheet.create({
  banner: { aspectRatio: 343 / 72, justifyContent: 'center' },
  button: { alignSelf: 'flex-end', width: '33%', paddingVertical: 10, paddingHorizontal: '4.5%' },
  buttonPicture: { width: '100%', height: 'auto', aspectRatio: 82 / 26 },
});
