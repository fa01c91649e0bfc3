import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { showNoAnswer } from '@/ui/overlays/showNoAnswer';
import { Toast } from '@/ui/overlays/Toast';

/** Something that the server is asked to change, and how the user learns what came of it. */
export type Change<Answer> = {
  /** What is done, and to what: `remove member 12`. Where money leaves it says neither how much nor where to. */
  name: string;
  send: () => Promise<Answer>;
  /** After a lost answer: whether the server shows that it was done all the same. */
  hasArrived?: () => Promise<boolean>;
  /** Loads anew whatever may show it, on all pages, and whatever came of it. Gets the failure, unless it is done. */
  renew?: (failure?: RequestFailure) => void;
  /** Says that it is done. Where a part may have failed, the answer decides what is said. */
  success?: string | ((answer?: Answer) => string);
  /** Says so in the word's place while the page is in sight: by a sheet, or by the page that it leads to. */
  showSuccess?: (answer?: Answer) => void;
  /** Says why it was refused. Without a text the page has said so in its own way. */
  refusal?: (failure: RequestFailure) => string | undefined;
  /** Where the user can see whether it has arrived, if nobody knows. */
  proof?: { title: string; open: () => void };
};

type Outcome<Answer> = { isDone: boolean; answer?: Answer; failure?: RequestFailure };

/** What is on its way, by user and name. */
const underWay = new Map<string, Promise<unknown>>();

const keyOf = (name: string) => `${UserModel.userInfo.userId} ${name}`;

/**
 * The way of whatever changes something at the server. Until it has an outcome the user sees a sign, and the same can't
 * be sent again, from whichever page: a second press only waits for the first. Gives whether it is done.
 *
 * Who has gone on hears of it too, but nobody else does. An ended session says nothing, because the sign-in opens.
 */
export async function submit<Answer>(page: Page, change: Change<Answer>) {
  const key = keyOf(change.name);
  if (underWay.has(key)) {
    await whenSettled(change.name);
    return false;
  }
  const { userId } = UserModel.userInfo;
  const settling = settle(change).finally(() => underWay.delete(key));
  underWay.set(key, settling);
  const outcome = await LoadingToast.during(settling);
  if (userId === UserModel.userInfo.userId) {
    change.renew?.(outcome.isDone ? undefined : outcome.failure);
    tell(page, change, outcome);
  }
  return outcome.isDone;
}

/** Waits for the outcome of a change, if it is on its way. */
export const whenSettled = (name: string) => LoadingToast.during(Promise.resolve(underWay.get(keyOf(name))));

async function settle<Answer>({ send, hasArrived }: Change<Answer>): Promise<Outcome<Answer>> {
  try {
    return { isDone: true, answer: await send() };
  } catch (error) {
    const failure = error as RequestFailure;
    const isDone = failure.code === NO_ANSWER && !!(await hasArrived?.().catch(() => false));
    return { isDone, failure };
  }
}

function tell<Answer>(page: Page, change: Change<Answer>, { isDone, answer, failure }: Outcome<Answer>) {
  const { success = I18n.t('success'), showSuccess, refusal, proof } = change;
  if (isDone && showSuccess && page.isFocused()) showSuccess(answer);
  else if (isDone) Toast.info(typeof success === 'string' ? success : success(answer));
  else if (failure?.code !== NO_ANSWER) sayIfAny(refusal && failure ? refusal(failure) : I18n.t('fail'));
  else if (proof) showNoAnswer(page, proof.title, proof.open);
  else Toast.info(I18n.t('error.mayHaveArrived'));
}

const sayIfAny = (text?: string) => text && Toast.info(text);
