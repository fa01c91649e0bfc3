import { Component } from 'react';
import { AppModel, type Country } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { LoginHelper } from '@/app/session/LoginHelper';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { askLanguage } from './askLanguage';
import { ChoicePage } from './ChoicePage';
import { countries } from './choices';

/** Moves to another country: to its servers, prices and language. The user signs in there anew. */
export class ChangeCountry extends Component<PageProps<'ChangeCountry'>, { chosen: Country }> {
  private current = AppModel.country;
  state = { chosen: this.current };

  render() {
    return (
      <ChoicePage
        title={I18n.t('my.country')}
        choices={countries}
        chosen={this.state.chosen}
        onChoose={(chosen) => this.setState({ chosen })}
        onConfirm={this._confirm}
      />
    );
  }

  /** Whoever has changed it, but not chosen a language yet, does so now. */
  _confirm = () => {
    const { chosen } = this.state;
    if (chosen === this.current && chosen === AppModel.country) return NavigationService.goBack();
    showCenterAlert({ title: I18n.t('my.sureChange'), confirm: this._change });
  };

  _change = async () => {
    AppModel.setCountry(this.state.chosen);
    await LoginHelper.signOut();
    askLanguage(() => {
      NavigationService.backHome();
      NavigationService.navigate('TiktokLoginPage');
    });
  };
}
