import { ImageBackground, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getImageRes } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';

/** Offers to enter an inviter's code. Show it while `showFillInviteCode()` holds. */
export const FillInviteCode = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ImageBackground source={getImageRes('inviteBg')} resizeMode="stretch" style={[styles.banner, style]}>
    <UIButtonWithImage
      source={getImageRes('inviteBtn')}
      label={I18n.t('my.enterCode')}
      btnStyle={styles.button}
      imageStyle={styles.buttonPicture}
      onPress={() => NavigationService.navigate('InvirteCodePage')}
    />
  </ImageBackground>
);

/** The words on the picture leave just enough room for the button. */
const width = SCREEN_WIDTH - 32;
const scale = width / 343;

const styles = StyleSheet.create({
  banner: { width, height: 72 * scale, marginHorizontal: 16, justifyContent: 'center' },
  button: { alignSelf: 'flex-end', paddingVertical: 10, paddingHorizontal: 15 * scale },
  buttonPicture: { width: 82 * scale, height: 26 * scale },
});
