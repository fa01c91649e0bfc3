import type { Page } from '@/app/navigation/Routes';

/** What happened in the application, and what the news carries. */
export type Events = {
  /** The server knows the user no longer. `wasActing`: they learn it by an action, not by what they look at. */
  sessionEnded: { wasActing: boolean };
  /** What the user has sent from this page has its outcome, which others may show, too. */
  submitted: Page;
  /** An invitation to a prize's room came by a link; `AppModel.actLinkInfo` holds it. */
  invited: undefined;
  /** Somebody has joined the user's team, or left it. */
  teamChanged: undefined;
  /** A Marbel has changed what members get of the commission. */
  sharesChanged: undefined;
  /** A change of the account for withdrawals is on its way. */
  accountChanging: undefined;
  /** A post or a questionnaire has gone. */
  postsChanged: undefined;
  /** A tip has gone, or the user has watched one. */
  tipsChanged: undefined;
};

type Handler = (payload: never) => void;

const handlers = new Map<keyof Events, Set<Handler>>();

/** By this pages tell one another that something has changed, without knowing each other. */
export const AppEventBus = {
  /** Remove the subscription when the page goes. */
  register<Name extends keyof Events>(name: Name, handler: (payload: Events[Name]) => void) {
    const subscription = (payload: never) => handler(payload);
    const registered = handlers.get(name) ?? new Set();
    handlers.set(name, registered.add(subscription));
    return { remove: () => void registered.delete(subscription) };
  },

  activate<Name extends keyof Events>(
    name: Name,
    ...[payload]: undefined extends Events[Name] ? [Events[Name]?] : [Events[Name]]
  ) {
    for (const handler of [...(handlers.get(name) ?? [])]) handler(payload as never);
  },
};
