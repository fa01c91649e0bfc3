import { makeAutoObservable, observableRef, onBecomeObserved, onBecomeUnobserved } from 'mobx';
import { AppModel } from '@/app/AppModel';
import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { ofCountry, ofUser } from '@/app/session/ofUser';
import { UserModel } from '@/app/session/UserModel';
import { inOrder } from './inOrder';
import { keptAnswers } from './keptAnswers';
import { succeeds } from './succeeds';

/** Everybody may see the same banners, but nobody another one's balance. */
type Owner = 'user' | 'everybody';

/**
 * What a part of a page shows. Until the server answers, it is what the phone has kept of the last answer, so that
 * the page is never blank. It starts anew in another country, and what belongs to the user with the next one, also on a
 * page that stays open. What has failed comes by itself once the user has been elsewhere.
 * Data of another shape need another name: nobody converts the old ones.
 */
export class Remembered<Data extends object> {
  private readonly answer: () => Answer<Data>;
  private isWanted = false;

  /** `isCurrent` says whether data still count: today's figures do until midnight. */
  constructor(
    owner: Owner,
    name: string,
    request: () => Promise<Data | null>,
    private readonly isCurrent: (data: Data) => boolean = () => true,
  ) {
    const whose = () => (owner === 'user' ? `user_${UserModel.userInfo.userId}` : 'all');
    const begin = () => {
      const answer = new Answer(() => `${whose()}_${name}_${AppModel.country}`, request);
      if (this.isWanted) answer.load().catch(() => {});
      return answer;
    };
    this.answer = owner === 'user' ? ofUser(begin) : ofCountry(begin);
  }

  get data() {
    const { data } = this.answer();
    return data && this.isCurrent(data) ? data : undefined;
  }

  /** Whether nothing is known and no answer is on its way. */
  get missing() {
    return this.answer().ended && !this.data;
  }

  /** Asks the server. Fails as the request does, and then shows what it showed before. */
  load() {
    const loading = this.answer().load();
    this.isWanted = true;
    return loading;
  }
}

/** What one user may see. */
class Answer<Data extends object> {
  data?: Data = undefined;
  /** Whether the latest request has been answered or has failed. */
  ended = false;
  /** Whether it has failed, and could go well another time. */
  private isLost = false;

  private readonly name: string;
  private readonly request: () => Promise<Data>;
  private readonly recalled: Promise<void>;

  constructor(
    private readonly findName: () => string,
    request: () => Promise<Data | null>,
  ) {
    this.name = findName();
    this.request = inOrder(async () => {
      const data = await request();
      if (!isData(data)) throw new RequestFailure(EMPTY_ANSWER, 'A list or record was expected');
      return data;
    });
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
    this.recalled = keptAnswers.read<Data>(this.name).then(this.recall);

    let stopWaiting = () => {};
    onBecomeObserved(this, 'data', () => {
      stopWaiting = whenElsewhere(this.catchUp); // as long as a page shows it
    });
    onBecomeUnobserved(this, 'data', () => stopWaiting());
  }

  load() {
    this.ended = false;
    return this.ask();
  }

  private catchUp() {
    if (this.isLost) succeeds(this.ask());
  }

  private async ask() {
    this.isLost = false;
    try {
      const data = await this.request();
      this.receive(data);
      return data;
    } catch (failure) {
      await this.recalled;
      this.fail(failure as RequestFailure);
      throw failure;
    }
  }

  private receive(data: Data) {
    this.data = data;
    this.ended = true;
    if (this.name === this.findName()) keptAnswers.write(this.name, data); // nothing of a user who has left
  }

  private fail({ needsUser }: RequestFailure) {
    this.ended = true;
    this.isLost = !needsUser;
  }

  /** The server may have been faster. */
  private recall(kept: Data | null) {
    if (isData(kept)) this.data ??= kept;
  }
}

/** A page couldn't draw a text in the place of a list. */
const isData = <Data extends object>(value: Data | null) => typeof value === 'object' && value !== null;
