import { makeAutoObservable, observableRef } from 'mobx';
import { sumOf } from '@/app/tools/money';
import { isHandedIn } from '../progress/hasWorks';
import { CheckStatus, type TaskWork } from '../records';

/** The links that a creator has handed in for a campaign, and what they have typed since. */
export class LinkForm {
  works: TaskWork[] = [];
  /** What stands in the inputs for further links. */
  added: string[] = [];
  /** What became of links that were handed in, by their works' ids. */
  private changed: Record<number, string> = {};
  /** Something was sent, and nobody knows yet what of it has arrived. */
  isOutdated = false;

  constructor(
    works: TaskWork[],
    private readonly wanted: number,
  ) {
    makeAutoObservable(this, { works: observableRef }, { autoBind: true });
    this.take(works);
  }

  /** The works as they are now. What is typed stays, but for links that have arrived. */
  take(works: TaskWork[]) {
    const waiting = this.added.filter((link) => link.trim() && !isHandedIn(works, link));
    const free = Math.max(0, sumOf(this.wanted) - works.length - waiting.length);
    this.added = [...waiting, ...Array<string>(free).fill('')];
    this.works = works;
    this.isOutdated = false;
  }

  setOutdated(isOutdated: boolean) {
    this.isOutdated = isOutdated;
  }

  linkOf(work: TaskWork) {
    return (canChange(work) ? this.changed[work.id] : undefined) ?? videoOf(work);
  }

  add(index: number, link: string) {
    this.added[index] = link;
  }

  change({ id }: TaskWork, link: string) {
    this.changed[id] = link;
  }

  get newLinks() {
    return this.added.filter((link) => link.trim());
  }

  get changedWorks() {
    return this.works.filter((work) => this.linkOf(work) !== videoOf(work));
  }

  /** These links are handed in. What was typed since stays. */
  forget(links: string[]) {
    this.added = this.added.map((link) => (links.includes(link) ? '' : link));
    this.changed = Object.fromEntries(Object.entries(this.changed).filter(([, link]) => !links.includes(link)));
  }
}

/** The brand takes another link until it has accepted one. */
export const canChange = ({ status }: TaskWork) => status === CheckStatus.running || status === CheckStatus.failed;

/** Servers leave out a link that was emptied. */
const videoOf = ({ video = '' }: TaskWork) => video;
