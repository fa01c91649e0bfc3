import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { showAlert } from '@/ui/overlays/AlertSheet';
import type { Task, TaskInfo } from '../records';

type Props = {
  task: Task;
  navigation: PageProps<'DetailCampaignPage'>['navigation'];
  /** Loads the campaign again, and gives it: with a `taskUser` the user takes part. */
  onRefresh: () => Promise<TaskInfo | undefined>;
  /** The server says that nobody can sign up any more. */
  onClosed: () => void;
};

/** Leads from the first press to the sign-up: it asks for what is missing, and checks the account. */
export class SignUp extends Component<Props> {
  /** Here comes the layer that covers the page while TikTok is asked. */
  render() {
    return null;
  }

  begin = () => {
    if (!LoginHelper.checkLogin()) return;
    if (!UserModel.userInfo.tiktok) return askForTiktokName();
    // Here begins the check of the account. `IncomeApi.getSales` can be asked at the same time.
  };
}

const askForTiktokName = () =>
  showAlert({
    img: require('@/res/popup/tiktok.png'),
    title: I18n.t('mission.noUserName'),
    text: I18n.t('mission.addTiktokAccount'),
    buttons: [{ title: I18n.t('add'), onPress: () => NavigationService.navigate('BindTiktokNamePage') }],
  });
