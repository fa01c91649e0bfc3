import { AppEventBus } from '@/app/events/AppEventBus';
import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { OpenPage, Page } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { showNoAnswer } from '@/ui/overlays/showNoAnswer';
import { Toast } from '@/ui/overlays/Toast';
import { beingSent } from './beingSent';
import { type Outcome, settle } from './settle';

/** Something that the server is asked to change, and how the user learns what came of it. */
export type Change<Answer> = {
  /** What is changed: `address 12`. Changes of the same thing reach the server one after the other. */
  name: string;
  /**
   * What it becomes. The same again is a second press, and sent once. It is left out where there is nothing to correct,
   * and where money leaves: then nothing else goes out meanwhile.
   */
  content?: unknown;
  /** Sends what was there at the press: it may have to wait for its turn. */
  send: () => Promise<Answer>;
  /** After a lost answer: whether the server proves that it was done all the same. It may find what the answer said. */
  hasArrived?: () => Promise<boolean | { answer: Answer }>;
  /** Loads anew what several pages share, whatever came of it. Gets the failure, unless it is done. */
  renew?: (failure?: RequestFailure) => void;
  /** The page that has no more to do once it is done. It closes first, also below others. */
  closes?: OpenPage;
  /** Says that it is done. Where a part may have failed, the answer decides what is said. */
  success?: string | ((answer?: Answer) => string);
  /** Says so in the word's place if the page was in sight: by a sheet, or by the page that it leads to. */
  showSuccess?: (answer?: Answer) => void;
  /** Says why it was refused. Without a text the page has said so in its own way. */
  refusal?: (failure: RequestFailure) => string | undefined;
  /** Where the user can see whether it has arrived, if nobody knows. */
  proof?: { title: string; open: () => void };
};

/** A press, from the page that learns what comes of it. */
type Press = { page: Page; change: Change<unknown> };

/** A change that is on its way, waits for its turn, or is done since a certain time. The latest press learns of it. */
type Sent = { content?: string; press: Press; settling: Promise<Outcome<unknown>>; doneAt?: number };

/** The newest change of each thing, by user and name. */
const newest = new Map<string, Sent>();

const keyOf = (name: string) => `${UserModel.userInfo.userId} ${name}`;

function underWay(key: string) {
  const sent = newest.get(key);
  return sent?.doneAt ? undefined : sent;
}

/** So long a list may still show what was there before a change, in milliseconds. Afterwards it knows better. */
const LAG = 5000;

/**
 * The way of whatever changes something at the server, from whichever page. Until there is an outcome the user sees a sign.
 * What was pressed last is what counts: the same again only waits for the first, and another content goes out after it.
 * Gives whether it is done, and nothing newer is on its way.
 *
 * Who has gone on hears and sees it, too, but nobody else does. An ended session says nothing: the sign-in opens.
 */
export async function submit<Answer>(page: Page, change: Change<Answer>) {
  const key = keyOf(change.name);
  const content = JSON.stringify(change.content);
  const press = { page, change: change as Change<unknown> };
  const former = underWay(key);
  const formerForm = former?.press.change.closes;
  if (formerForm?.key !== change.closes?.key) close(formerForm); // the newer form takes its place
  if (former && former.content === content) {
    former.press = press;
    const { isDone } = await LoadingToast.during(former.settling);
    return isDone && newest.get(key) === former;
  }

  const isSameUser = () => key === keyOf(change.name);
  const settleInTurn = async (): Promise<Outcome<Answer>> => (isSameUser() ? settle(change) : { isDone: false });
  const settling = beingSent.during(former ? former.settling.then(settleInTurn) : settle(change));
  const sent: Sent = { content, press, settling };
  newest.set(key, sent);

  const outcome = await LoadingToast.during(settling);
  const isLast = newest.get(key) === sent;
  if (isLast && outcome.isDone) sent.doneAt = Date.now();
  else if (isLast) newest.delete(key);
  if (isSameUser()) {
    const { page, change } = sent.press;
    change.renew?.(outcome.isDone ? undefined : outcome.failure);
    AppEventBus.activate('submitted', page);
    if (isLast || !outcome.isDone) tell(sent.press, outcome);
  }
  return outcome.isDone && isLast;
}

/**
 * Opens the form for something new. While one is on its way the user waits for that instead: where it then stands it can be
 * corrected, and a second form would add another.
 */
export function openNew(name: string, open: () => void) {
  const sent = underWay(keyOf(name));
  if (sent) LoadingToast.during(sent.settling);
  else open();
}

/** Waits for the outcome of a change, if it is on its way. */
export const whenSettled = async (name: string) => void (await newest.get(keyOf(name))?.settling);

/** What a thing becomes, or has just become, by the newest change. Its form begins with that: lists don't know it yet. */
export function sentContent<Content>(name: string): Content | undefined {
  const { content, doneAt = Date.now() } = newest.get(keyOf(name)) ?? {};
  return content && Date.now() - doneAt < LAG ? JSON.parse(content) : undefined;
}

function tell({ page, change }: Press, { isDone, answer, failure }: Outcome<unknown>) {
  const { closes, success = I18n.t('success'), showSuccess, refusal, proof } = change;
  const isInSight = page.isFocused();
  if (isDone) close(closes);
  if (isDone && showSuccess && isInSight) showSuccess(answer);
  else if (isDone) Toast.info(typeof success === 'string' ? success : success(answer));
  else if (failure?.code !== NO_ANSWER) sayIfAny(refusal && failure ? refusal(failure) : I18n.t('fail'));
  else if (proof) showNoAnswer(page, proof.title, proof.open);
  else Toast.info(I18n.t('error.mayHaveArrived'));
}

const close = (form?: OpenPage) => form && NavigationService.isOpen(form) && NavigationService.closePage(form);

const sayIfAny = (text?: string) => text && Toast.info(text);
