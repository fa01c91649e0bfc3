import { makeAutoObservable } from 'mobx';
import { AppEventBus } from '@/app/events/AppEventBus';
import { ofUser } from '@/app/session/ofUser';
import { UserModel } from '@/app/session/UserModel';
import { CommunityApi } from './CommunityApi';

class ReadTips {
  /** False shows a dot at the tips. */
  isRead = true;

  constructor() {
    makeAutoObservable(this);
  }

  /** Without an answer all stays as it was. */
  async load() {
    if (!UserModel.isLogin) return;
    await CommunityApi.hasReadTips().then(this.setIsRead, () => {});
  }

  private setIsRead = (isRead: boolean) => {
    this.isRead = isRead;
  };
}

/** Whether the user has read all tips. */
export const readTips = ofUser(() => new ReadTips());

/** Shows anew which tips the user has read. */
export function renewTips() {
  readTips().load();
  AppEventBus.activate('tipsChanged');
}
