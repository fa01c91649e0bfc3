import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import { askLanguage } from '@/account/setting/askLanguage';
import { countries } from '@/account/setting/choices';
import { AppModel, type Country } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { Modal } from '@/ui/overlays/Modal';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title?: string;
  /** The one that is marked. */
  country: Country;
  /** The sign-in page that it stands on. */
  page: OpenPage;
  /** The page is to be drawn again in another language. */
  onChange: () => void;
};

/** Chooses the country, and then its language, before signing in. */
export class CountryRow extends Component<Props> {
  render() {
    const { title, country } = this.props;
    return (
      <UIButton style={styles.row} onPress={this._choose}>
        <Text style={styles.title}>{title}</Text>
        <Text>{countries.find(({ key }) => key === country)?.name}</Text>
        <Image source={require('@/res/my/my_route_button.png')} />
      </UIButton>
    );
  }

  _choose = () =>
    Modal.show(
      <ChoiceSheet
        title={I18n.t('my.selectCountry')}
        choices={countries}
        chosen={this.props.country}
        onConfirm={this._change}
      />,
    );

  _change = (country: Country) => {
    if (country === AppModel.country) return;
    const { key, name } = this.props.page;
    UserModel.clearUserInfoAndToken().catch(() => {}); // no other country's servers may see the token
    AppModel.setCountry(country);
    askLanguage(() => {
      NavigationService.renewBelow({ key, name }); // what asked for the sign-in belongs to the former country
      this.props.onChange();
    });
  };
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 4, height: 56, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  title: { flex: 1, color: Colors.gray_666 },
});
