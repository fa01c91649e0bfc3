/*
 * Lets the user mark a language and applies it only on confirmation. `ChoicePage` draws the
 * choices, while the mark lives in this page's state until `_confirm` hands it to `I18n`.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { ChoicePage } from './ChoicePage';
import { languagesOf } from './choices';

/** Chooses between the country's own language and English. */
@observer
export class ChangeLanguage extends Component<PageProps<'ChangeLanguage'>, { chosen: string }> {
  /**
   * Starts at the language in use, so confirming at once changes nothing and just goes back.
   */
  state = { chosen: I18n.locale };

  render() {
    return (
      <ChoicePage
        title={I18n.t('my.changeLanguage')}
        choices={languagesOf(AppModel.country)}
        chosen={this.state.chosen}
        onChoose={(chosen) => this.setState({ chosen })}
        onConfirm={this._confirm}
      />
    );
  }

  _confirm = async () => {
    const { chosen } = this.state;
    if (chosen === I18n.locale) return NavigationService.goBack();
    // Must finish before the return home, or pages could be drawn with the old texts.
    await I18n.changeLocale(chosen);
    NavigationService.backHome(); // where every page is drawn anew
  };
}
