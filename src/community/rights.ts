import { makeAutoObservable, observableRef } from 'mobx';
import { ofUser } from '@/app/session/ofUser';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import type { SocialComment, SocialNews } from './records';

/** What the server lets some users do, and its number for it. */
const TYPES = { publish: 1, moderate: 2 } as const;
type Right = keyof typeof TYPES;

class Rights {
  private granted: Partial<Record<Right, boolean>> = {};

  constructor() {
    makeAutoObservable<Rights, 'granted'>(this, { granted: observableRef });
  }

  /** Until the server has answered, nobody may. */
  may(right: Right) {
    return this.granted[right] === true;
  }

  /** Whether the server has said it. */
  knows(right: Right) {
    return right in this.granted;
  }

  /** Asks the server anew. Without an answer all stays as it was. */
  async load(right: Right) {
    if (!UserModel.isLogin) return;
    const allowed = await UserApi.getRights({ type: TYPES[right] }).catch(() => null);
    if (Array.isArray(allowed)) this.set(right, allowed.length > 0);
  }

  private set(right: Right, isGranted: boolean) {
    this.granted = { ...this.granted, [right]: isGranted };
  }
}

/** Whether the user may publish posts, and moderate those of others. */
export const rights = ofUser(() => new Rights());

/** Whether the user wrote it. Numbers come as texts, too. */
export const isOwn = ({ userId }: SocialNews | SocialComment) =>
  UserModel.isLogin && String(userId) === String(UserModel.userInfo.userId);

/** Whether the user may delete a comment on the post. */
export const hasDeletePrivacy = (post: SocialNews, comment: SocialComment) =>
  isOwn(post) || isOwn(comment) || rights().may('moderate');
