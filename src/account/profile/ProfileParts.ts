import { action, makeAutoObservable, observableRef } from 'mobx';
import { showLevelUp } from '@/account/level/levelUp';
import { MessageApi } from '@/app/messages/MessageApi';
import { unreadLines } from '@/app/messages/unreadLines';
import type { Page } from '@/app/navigation/Routes';
import { onlyLatest } from '@/app/requests/onlyLatest';
import type { CountedPage } from '@/app/requests/Pager';
import { getISInfo, updateUserInfo } from '@/app/session/refreshUser';
import { hasLeader, teamRole } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { MarbelApi } from '@/marbel/MarbelApi';
import type { LowerUserInfo, UpperUserInfo } from '@/team/records';
import { TeamApi } from '@/team/TeamApi';
import type { TickerLine } from '@/ui/display/TickerView';
import { isUncovered } from '@/ui/overlays/isUncovered';

/** What the profile shows beside the user's record. Every part comes by itself; one that fails stays as it was. */
export class ProfileParts {
  /** The user's team leader; null when there is none. */
  leader?: UpperUserInfo | null = undefined;
  /** Whether nothing is known of the leader, and no answer is on its way. */
  lacksLeader = false;
  /** The first members of the user's team. */
  members?: CountedPage<LowerUserInfo> = undefined;
  unreadCount = 0;
  news: readonly TickerLine[] = [];

  constructor() {
    makeAutoObservable(
      this,
      { leader: observableRef, members: observableRef, news: observableRef },
      { autoBind: true },
    );
  }

  /** Asks for everything at once. Never rejects. */
  async load(page: Page) {
    if (!UserModel.token) return;
    const { loadTeam } = this;
    const formerPlace = placeInTeams();
    await Promise.all([
      updateUserInfo().then(() => {
        // The team was asked for by what the former record said of it.
        if (placeInTeams() !== formerPlace) loadTeam();
        if (isUncovered(page)) showLevelUp();
      }),
      getISInfo(),
      loadTeam(),
      show(MessageApi.countUnread(), ({ totalCount }) => {
        this.unreadCount = totalCount;
      }),
      show(unreadLines('profile'), (news) => {
        this.news = news;
      }),
    ]);
  }

  loadLeader() {
    this.lacksLeader = false;
    return show(
      askForLeader(),
      (leader) => {
        this.leader = leader;
      },
      () => {
        this.lacksLeader = this.leader === undefined;
      },
    );
  }

  private loadTeam() {
    const members = show(askForMembers(), (members) => {
      this.members = members;
    });
    return Promise.all([this.loadLeader(), members]);
  }
}

/** An answer that can't be read is a failure too. */
const show = <Data>(request: Promise<Data>, receive: (data: Data) => void, fail = () => {}) =>
  request.then(action(receive)).catch(action(fail));

function placeInTeams() {
  const { upperUserId, lowerCount, partnerStatus, bossStatus } = UserModel.userInfo;
  return [upperUserId, lowerCount, partnerStatus, bossStatus].join();
}

// The user may have left the team, or joined one, before the server answers: then it is asked again.
const askForLeader = onlyLatest(async () => {
  const { upperUserId = 0 } = UserModel.userInfo;
  return hasLeader() ? TeamApi.getLeader({ upperUserId }) : null;
});

const askForMembers = onlyLatest(async (): Promise<CountedPage<LowerUserInfo>> => {
  const query = { page: 1, limit: 10, lowerType: 0, sort: 1, sortType: 2 };
  const role = teamRole();
  if (role === 'Dervan') return TeamApi.listTollans(query);
  if (role === 'Marbel') return MarbelApi.listMembers(query);
  if (UserModel.userInfo.lowerCount) return TeamApi.listMembers(query);
  return { list: [], totalPage: 0, totalCount: 0 };
});
