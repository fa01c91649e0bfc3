import { AppEventBus } from '@/app/events/AppEventBus';
import type { Page } from '@/app/navigation/Routes';
import { type Change, submit } from '@/app/requests/submit';

/** Changes something in a room of the ladder. Whichever page shows it loads anew. */
export const changeRoom = <Answer>(page: Page, change: Change<Answer>) =>
  submit(page, {
    ...change,
    renew: () => {
      AppEventBus.activate('roomsChanged');
      change.renew?.();
    },
  });
