/*
 * Shows the account from the user's info as an invitation code, with two ways to pass it on. The
 * small button copies the code and confirms it with a toast, and the picture button opens the
 * invitation page. Both work on their own and share nothing but the card they stand on.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { copy } from '@/app/share/copy';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { OfferCard } from './OfferCard';

/** The user's own invitation code, to hand to friends. */
export function InviteOffer() {
  // The default covers a missing account, so the text and the copying get an empty string rather
  // than undefined.
  const { account = '' } = UserModel.userInfo;
  // The toast waits for the copying to end, so a copy that rejects isn't reported as a success.
  const copyCode = async () => {
    await copy(account, false);
    Toast.info(I18n.t('my.successCopy'));
  };
  return (
    <OfferCard picture={require('@/res/my/invite_bg.png')}>
      <View style={Styles.between}>
        <View style={styles.texts}>
          <Text style={styles.title}>{I18n.t('my.inviteFriendJoin')}</Text>
          <View style={Styles.row}>
            <Text style={styles.code} numberOfLines={1}>
              {I18n.t('my.actCode')}：
            </Text>
            <Text style={[styles.code, styles.account]}>{account}</Text>
            <UIButtonWithImage
              source={require('@/res/home/white_copy.png')}
              label={I18n.t('spoken.copyCode')}
              btnStyle={styles.copy}
              onPress={copyCode}
            />
          </View>
        </View>
        <UIButton style={styles.button} onPress={() => NavigationService.navigate('InvitePage', { showNav: true })}>
          <PictureCard picture={require('@/res/my/invite.png')} style={styles.invite}>
            <Text style={styles.inviteText} numberOfLines={1}>
              {I18n.t('invite.inviteNow')}
            </Text>
          </PictureCard>
        </UIButton>
      </View>
    </OfferCard>
  );
}

/**
 * Negative margins take back what the padding adds, so the areas to press grow without moving
 * their neighbours: the picture of 24 gets 10 above and below, which makes 44. The copy button
 * takes back 7 of its 15 at the left, which leaves a gap of 8 after the code. When space is short
 * the label shrinks, not the code.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  title: { ...Styles.size_14, fontWeight: '500', color: Colors.white },
  code: { ...Styles.size_12, flexShrink: 1, color: Colors.white },
  account: { flexShrink: 0, fontWeight: '700' },
  copy: { margin: -15, marginLeft: -7, padding: 15 },
  button: { marginVertical: -10, paddingVertical: 10 },
  invite: { ...Styles.center, width: 110, height: 24 },
  inviteText: { ...Styles.size_12, fontWeight: '500', color: '#B4002B' },
});
