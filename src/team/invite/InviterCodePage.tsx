/*
 * Collects a code by typing, pasting or suggestion, and sends it to join a team. All three ways
 * end in _take, which stores the code and clears an earlier refusal; they differ in what they
 * check and whether they cut the length. Submitting is open only to a whole code that hasn't been
 * refused. A refusal stays beside the field until the code changes, so the same code isn't sent
 * again by mistake.
 */
import { Component } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { hasLeader } from '@/app/session/role';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import { asText } from '@/app/tools/untrusted';
import { clipboard } from '@/platform/clipboard';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { CodeInput } from '@/ui/forms/CodeInput';
import { FormScroll } from '@/ui/forms/FormScroll';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TeamApi } from '../TeamApi';
import { InviterCard } from './InviterCard';
import { joinRefusal } from './joinRefusal';

/** So many characters can be typed. Codes from elsewhere may be longer, and the server's own ones shorter. */
const LENGTH = 6;

type State = {
  code: string;
  /** Why it was refused, if it was. */
  refusal: string;
};

/** Takes an inviter's code, by which the user joins their team. */
export class InviterCodePage extends Component<PageProps<'InviterCodePage'>, State> {
  state: State = { code: '', refusal: '' };
  /**
   * The code last offered by _suggest. It needs no place in the state, since using it calls _take,
   * which redraws the page.
   */
  private suggested?: string;

  render() {
    const { code, refusal } = this.state;
    // Four typed characters aren't enough, but a suggested code of four is. Before any suggestion
    // this is undefined, which an empty field doesn't equal, so the button stays disabled.
    const isWhole = code.length >= LENGTH || code === this.suggested;
    return (
      <View style={styles.page}>
        <NavBar
          title=""
          hideBottomLine
          renderLeft={
            <UIButtonWithImage
              source={require('@/res/login/black_close.png')}
              label={I18n.t('spoken.close')}
              btnStyle={styles.close}
              onPress={NavigationService.goBack}
            />
          }
        />
        <FormScroll contentContainerStyle={styles.form}>
          <Text style={styles.title}>{I18n.t('my.enterCode')}</Text>
          <CodeInput label={I18n.t('my.enterCode')} length={LENGTH} value={code} onChangeText={this._type} />
          <View style={styles.below}>
            <View style={styles.refusal}>
              {!!refusal && <Image source={require('@/res/my/fuhao.png')} />}
              <Text style={styles.refusalText}>{refusal}</Text>
            </View>
            <UIButtonWithSingleText text={I18n.t('my.paste')} btnStyle={styles.paste} onPress={this._paste} />
          </View>
          <MainButton title={I18n.t('my.submit')} disabled={!isWhole || !!refusal} onPress={this._send} />
          {!code && (
            <View style={styles.suggestion}>
              <Text style={styles.hint}>{I18n.t('my.noFindCode')}</Text>
              <UIButtonWithSingleText
                text={I18n.t('my.getCode')}
                btnStyle={styles.suggest}
                textStyle={styles.link}
                onPress={this._suggest}
              />
            </View>
          )}
        </FormScroll>
      </View>
    );
  }

  /**
   * Gets the whole text of the field, not just the new character. A wrong character leaves the
   * state as it was, so the former code remains. Anything past six is cut, "ABC1234" to "ABC123",
   * and the keyboard goes once six are reached. An empty text passes, so the field can be cleared.
   */
  _type = (text: string) => {
    if (!isCode(text)) return Toast.info(I18n.t('my.notNumber'));
    const code = text.slice(0, LENGTH);
    this._take(code);
    if (code.length === LENGTH) Keyboard.dismiss();
  };

  /**
   * Clearing the refusal here is what opens the submit button again.
   */
  _take = (code: string) => this.setState({ code, refusal: '' });

  /**
   * Unlike typing, this keeps a longer code whole: eight characters stay eight. Fewer than six, or
   * anything but letters and digits, changes nothing and brings a toast.
   */
  _paste = async () => {
    const text = await clipboard.read();
    if (text.length >= LENGTH && isCode(text)) this._take(text);
    else Toast.info(I18n.t('my.notNumber'));
  };

  /** Offers the code of somebody who takes new members. */
  _suggest = () =>
    askFirst(this.props.navigation, TeamApi.getRandomInviter(), (inviter) => {
      // An inviter without a readable code is of no use here, so it counts as a failure and no
      // card opens.
      const code = asText(inviter?.userAccount);
      if (!inviter || !code) return Toast.info(I18n.t('fail'));
      // Set before the card opens, so that a code shorter than six counts as whole as soon as it
      // is used.
      this.suggested = code;
      PageOverlay.show(<InviterCard inviter={inviter} onUse={() => this._take(code)} />, { isCenter: true });
    });

  _send = () => {
    const { code } = this.state;
    // The user's own code is refused on the spot, without a request.
    if (code === UserModel.userInfo.account) return this.setState({ refusal: I18n.t('my.ownCode') });
    const { navigation, route } = this.props;
    // Shared by send, which sets it, and hasArrived, which reads it.
    let isNew = false;
    submit(navigation, {
      name: 'join by code',
      content: code,
      // Whether there is a leader must be asked before joining; afterwards the answer no longer
      // tells if this request brought one.
      send: async () => {
        isNew = !hasLeader();
        await UserApi.joinTeam({ upperUserAccount: code.toLowerCase() });
        await updateUserInfo(); // or the page below would still offer to join
      },
      // Tells from fresh user info whether the joining took effect. Only a leader gained since the
      // request proves it: who had one before would have one either way, so for them the answer is
      // false.
      hasArrived: async () => {
        await updateUserInfo();
        return isNew && hasLeader();
      },
      closes: route,
      success: I18n.t('my.successInvite'),
      // Shows the reason beside the field only if the user is still on this page with the same
      // code. Otherwise it would blame a code that wasn't sent, or go unseen, so the text is
      // returned to submit instead.
      refusal: (failure) => {
        const refusal = joinRefusal(failure);
        if (!navigation.isFocused() || this.state.code !== code) return refusal;
        this.setState({ refusal });
      },
    });
  };
}

/**
 * Plain letters and digits only; spaces and accented letters fail. Empty text passes, so a caller
 * that needs a code must check the length too.
 */
const isCode = (text: string) => /^[A-Za-z0-9]*$/.test(text);

/**
 * The paste button's negative margin equals its padding, so its text ends level with the form's
 * edge while the area to press reaches further.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  close: { width: 44, height: 44 },
  form: { paddingHorizontal: 24 },
  title: { ...Styles.size_20, marginTop: 24, fontWeight: '600', textAlign: 'center' },
  below: { ...Styles.between, gap: 12, marginBottom: 16 },
  refusal: { ...Styles.row, flex: 1, gap: 4 },
  refusalText: { ...Styles.size_12, flex: 1, color: Colors.red_FA0C43 },
  paste: { height: 44, marginRight: -12, paddingHorizontal: 12 },
  suggestion: { ...Styles.row, flexWrap: 'wrap', justifyContent: 'center', marginTop: 12 },
  hint: { color: Colors.gray_808080 },
  suggest: { height: 44, paddingHorizontal: 6 },
  link: { textDecorationLine: 'underline' },
});
