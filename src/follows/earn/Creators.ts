import { makeAutoObservable, observableRef } from 'mobx';
import { failureOf, NO_ANSWER } from '@/app/http/RequestFailure';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { succeeds } from '@/app/requests/succeeds';
import { UserModel } from '@/app/session/UserModel';
import { asList } from '@/app/tools/untrusted';
import { FollowApi } from '../FollowApi';
import { FollowState, type RecommendUser } from '../records';

export type Creator = RecommendUser & {
  /** The server's number for the user's follow, once it knows of it. */
  followId?: number;
  /** One of `FollowState`. */
  status?: number;
};

/**
 * Whom each user follows, until the server knows it: those whose profiles they have opened in TikTok, and then those whom
 * the server is being told of. That outlasts the page, and a session that ends.
 */
const followedBy = new Map<number | undefined, { opened: Set<number>; beingTold: Set<number> }>();

function followedByUser() {
  const { userId } = UserModel.userInfo;
  const followed = followedBy.get(userId) ?? { opened: new Set(), beingTold: new Set() };
  followedBy.set(userId, followed);
  return followed;
}

/** The creators whom the user can follow for a coin each, and how far the server has got with every follow. */
export class Creators {
  /** Missing until the first answer. */
  list?: Creator[] = undefined;
  loading = false;

  /** The follows that the server is being asked about. */
  private readonly asked = new Set<number>();
  private readonly request = onlyLatest(FollowApi.listRecommended);

  constructor() {
    makeAutoObservable(this, { list: observableRef }, { autoBind: true });
  }

  /** Says whether there was an answer. One without a list leaves the creators as they are. */
  async load() {
    this.loading = true;
    try {
      const answer = await this.request();
      this.receive(answer?.recommendUserList ?? this.list ?? []);
      return true;
    } catch (failure) {
      failureOf(failure);
      this.receive(this.list);
      return false;
    }
  }

  private receive(list?: Creator[]) {
    this.list = list && asList(list);
    this.loading = false;
  }

  /** The user may follow this creator now: they are in TikTok. */
  noteOpened({ id }: Creator) {
    followedByUser().opened.add(id);
  }

  /** Back from TikTok, the user follows whoever they went for. Says whether the server knows it. */
  async submitOpened() {
    const answers = await Promise.all([...followedByUser().opened].map(this.submit));
    return answers.every(Boolean);
  }

  hasOpened() {
    return followedByUser().opened.size > 0;
  }

  /** Without an answer, or when the session has ended, it is sent again the next time. */
  private async submit(buyId: number) {
    const { opened, beingTold } = followedByUser();
    opened.delete(buyId);
    beingTold.add(buyId);
    try {
      const follow = await FollowApi.submitFollow({ buyId, followingStatus: true });
      if (follow?.id) this.change('id', buyId, { followId: follow.id, status: follow.status });
      return true;
    } catch (failure) {
      const { code, needsUser } = failureOf(failure);
      if (code === NO_ANSWER || needsUser) opened.add(buyId);
      return false;
    } finally {
      beingTold.delete(buyId);
    }
  }

  /** Other creators take the place of those whom the user passes over. Says whether that went well. */
  async replace() {
    const { opened, beingTold } = followedByUser();
    const passed = asList(this.list).filter(({ id, followId }) => !(followId || opened.has(id) || beingTold.has(id)));
    this.loading = true;
    const answers = passed.map(({ id }) => succeeds(FollowApi.submitFollow({ buyId: id, followingStatus: false })));
    if ((await Promise.all(answers)).every(Boolean)) return this.load();
    this.receive(this.list);
    return false;
  }

  /** The follows that wait for the server to find them, and that it isn't being asked about. */
  get unchecked() {
    const waiting = asList(this.list).filter(({ status }) => status === FollowState.waiting);
    return waiting.flatMap(({ followId }) => (followId && !this.asked.has(followId) ? followId : []));
  }

  /** Gives what the server has found out; nothing while it still looks, or when the creator has gone meanwhile. */
  async check(followId: number) {
    this.asked.add(followId);
    try {
      const { result } = await FollowApi.checkFollow({ id: followId });
      const creator = this.list?.find((creator) => creator.followId === followId);
      if (creator?.status !== FollowState.waiting || result.status === FollowState.waiting) return;
      this.change('followId', followId, { status: result.status });
      return result;
    } finally {
      this.asked.delete(followId);
    }
  }

  private change(key: 'id' | 'followId', value: number, news: Partial<Creator>) {
    this.list = this.list?.map((creator) => (creator[key] === value ? { ...creator, ...news } : creator));
  }
}
