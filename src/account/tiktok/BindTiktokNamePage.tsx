/*
 * Leads the user through binding a TikTok name. `_verify` asks TikTok for a grant and `_bind`
 * receives it; `submit` then sends it to the server, with a check for whether it has arrived and a
 * handler for refusals. A refusal that the user can mend in TikTok becomes an alert with a picture
 * and a button to the app.
 */
import { Component } from 'react';
import { type ImageProps, StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import type { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import type { TikTokAuthCode } from '@/app/tiktok/records';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import type { TextKey } from '@/i18n/Translations';
import { MainButton } from '@/ui/buttons/MainButton';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { TiktokGuide } from './TiktokGuide';

type Advice = { img: ImageProps['source']; title: TextKey; text: TextKey; button: TextKey };

/** What the user can do in TikTok when the server refuses the account, by code. */
const advices: Record<number, Advice> = {
  611: {
    img: require('@/res/my/tiktok/username_diff.png'),
    title: 'my.userNameNotRight',
    text: 'my.userNameNeedSame',
    button: 'my.turnIntoTiktok',
  },
  612: {
    img: require('@/res/my/tiktok/no_video.png'),
    title: 'my.notYetUpload',
    text: 'my.pleaseUpload',
    button: 'my.uploadVideoTiktok',
  },
};

/** Binds the user's TikTok name, which many features need. */
export class BindTiktokNamePage extends Component<PageProps<'BindTiktokNamePage'>> {
  render() {
    return (
      <TiktokGuide title={I18n.t('my.verifyUsername')} guide={countryPicture('bindUserName')} height={824}>
        <MainButton
          outlined
          title={I18n.t('my.uploadVideo')}
          onPress={TikTokHelper.openTiktokApp}
          style={[styles.button, styles.upload]}
          textStyle={styles.uploadText}
        />
        <MainButton title={I18n.t('my.verification')} onPress={this._verify} style={styles.button} />
      </TiktokGuide>
    );
  }

  _verify = oneAtATime(() => TikTokHelper.getTiktokAuthCode(this.props.route, this._bind));

  _bind = (grant?: TikTokAuthCode, isRefused?: boolean) => {
    // Without a grant nothing is sent. The text tells a refused permission from any other failure.
    if (!grant) return Toast.info(I18n.t(isRefused ? 'my.userAuthority' : 'my.failVerify'));
    const { navigation, route } = this.props;
    // Read before sending, since `updateUserInfo` may replace it and `hasArrived` needs the old
    // name to compare with.
    const { tiktok: former } = UserModel.userInfo;
    submit(navigation, {
      name: 'TikTok name',
      content: grant,
      send: async () => {
        await UserApi.bindTiktokName(grant);
        await updateUserInfo(); // the page below may need the name at once
      },
      // Judges by the user's fresh data: with `former` "a", a name of "b" means that the binding
      // has arrived, while "a" or no name doesn't. Binding the same name again therefore can't be
      // recognised here.
      hasArrived: async () => {
        await updateUserInfo();
        const { tiktok } = UserModel.userInfo;
        return !!tiktok && tiktok !== former;
      },
      closes: route,
      success: I18n.t('my.successVerify'),
      refusal: this._explain,
    });
  };

  /**
   * Returns a text or shows an alert, not both. Code 612 on the focused page opens the alert and
   * returns nothing; the same code after the user has moved on, or a code without advice, gives
   * the general text, so no alert covers another page.
   */
  _explain = ({ code }: RequestFailure) => {
    const advice = advices[code];
    if (!advice || !this.props.navigation.isFocused()) return I18n.t('fail');
    showAlert({
      img: advice.img,
      title: I18n.t(advice.title),
      text: I18n.t(advice.text),
      buttons: [{ title: I18n.t('cancel') }, { title: I18n.t(advice.button), onPress: TikTokHelper.openTiktokApp }],
    });
  };
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  upload: { borderColor: '#D9D9D9' },
  uploadText: { color: '#000' },
});
