/*
 * Lets the user edit one contact field, which the page around it chooses together with its texts,
 * its check and its request. The typed value lives in the component's state until `_save` hands it
 * to `submit`. After a success it is copied into `UserModel`, and `updateUserInfo` runs either
 * way.
 */
import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import { sentContent, submit } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { ActiveButton } from '@/ui/forms/ActiveButton';
import { FormScroll } from '@/ui/forms/FormScroll';
import { InputView } from '@/ui/forms/InputView';
import { NavBar } from '@/ui/NavBar';
import { Mistake } from './Mistake';

type Props = {
  page: ReplaceablePage;
  /** Where the user's record keeps it. */
  field: 'whatsApp' | 'line';
  title: string;
  caption: string;
  placeholder: string;
  keyboardType?: KeyboardTypeOptions;
  renderLeft?: ReactNode;
  /**
   * Runs on every render with the text exactly as typed, the empty one included, so it must be
   * quick and free of side effects.
   */
  isValid: (value: string) => boolean;
  /** Stands under a value that is not valid. */
  mistake?: string;
  save: (value: string) => Promise<unknown>;
};

/** Edits how team leaders and customer service reach the user. */
@observer
export class ContactEditor extends Component<Props, { value: string }> {
  /**
   * Content already sent under this field's name wins over the stored value. Only null or
   * undefined falls through to the stored one.
   */
  state = { value: sentContent<string>(this.props.field) ?? this.stored };

  /**
   * A missing contact becomes an empty string, on which `render` relies to tell a first entry from
   * a change.
   */
  get stored() {
    return UserModel.userInfo[this.props.field] || '';
  }

  render() {
    const { title, caption, placeholder, keyboardType, renderLeft, isValid, mistake } = this.props;
    const { value } = this.state;
    const valid = isValid(value);
    return (
      <View style={styles.page}>
        <NavBar title={title} renderRight={this.stored !== '' && this._renderSave(valid)} />
        <FormScroll>
          <InputView
            text={caption}
            placeholder={placeholder}
            keyboardType={keyboardType}
            maxLength={20}
            renderLeft={renderLeft}
            value={value}
            onChangeText={(value) => this.setState({ value })}
          />
          {mistake && value !== '' && !valid && <Mistake text={mistake} />}
          {this.stored === '' && <ActiveButton title={I18n.t('save')} enabled={valid} action={this._save} />}
        </FormScroll>
      </View>
    );
  }

  /** Whoever changes a contact finds "Save" at the top; the first entry has a button of its own. */
  _renderSave(valid: boolean) {
    // Grey is only a colour here: the button still takes taps, so the handler checks validity
    // itself.
    return (
      <UIButtonWithSingleText
        text={I18n.t('save')}
        btnStyle={styles.save}
        textStyle={{ color: valid ? Colors.red_FA0C43 : '#C2C2C2' }}
        onPress={() => valid && this._save()}
      />
    );
  }

  /**
   * An arrow function, because it is passed on as `action` and must keep its `this`.
   */
  _save = () => {
    const { field, save, page } = this.props;
    // Read once, so what is sent, compared and stored stays the same even if the user types on
    // meanwhile.
    const { value } = this.state;
    submit(page.navigation, {
      name: field,
      content: value,
      send: () => save(value),
      // Asks the server for the user's record and compares exactly: a number saved in another
      // notation would not count as arrived.
      hasArrived: async () => (await UserApi.get())[field] === value,
      renew: (failure) => {
        if (!failure) UserModel.saveUserInfo({ ...UserModel.userInfo, [field]: value }); // the page below shows it at once
        // Runs after a failure too, when the local record has been left as it was.
        updateUserInfo();
      },
      closes: page.route,
      success: I18n.t('my.successChange'),
      // The reason for a refusal is ignored, and each one gets the same text.
      refusal: () => I18n.t('my.failChange'),
    });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  save: { height: 44, paddingHorizontal: 12 },
});
