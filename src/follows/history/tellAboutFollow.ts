import type { Page } from '@/app/navigation/Routes';
import { type Change, submit } from '@/app/requests/submit';
import { FollowApi } from '../FollowApi';
import { type FollowingRecord, RelationState } from '../records';

type Message = Pick<Change<unknown>, 'send' | 'success' | 'refusal'> & {
  /** On which side the user is: 1 followed, 2 the follower. */
  type: 1 | 2;
};

/** Tells the server something about a follow. If that has arrived, it stands otherwise than before. */
export const tellAboutFollow = ({ id, status }: FollowingRecord, page: Page, { type, ...message }: Message) =>
  submit(page, {
    ...message,
    name: `tell about follow ${id}`,
    hasArrived: async () => {
      const { list } = await FollowApi.listFollows({ page: 1, limit: 100, type, sort: 1 });
      return list.some((follow) => follow.id === id && ![status, RelationState.failed].includes(follow.status));
    },
  });
