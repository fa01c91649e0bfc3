/*
 * Follows the likes of one post through presses, failures and reloaded lists. The two requests are
 * replaced: `sent` records which were made, and `answer` decides how each ends, or what happens
 * while it is under way.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { CommunityApi } from './CommunityApi';
import { postCounts } from './postCounts';
import type { SocialNews } from './records';

const post: SocialNews = { id: 1, userId: 7, resourceType: 1, numPraise: 4, numComment: 2 };
const sent: string[] = [];
let answer: () => Promise<void>;

beforeEach(() => {
  sent.length = 0;
  answer = async () => {};
  for (const name of ['like', 'unlike'] as const)
    jest.spyOn(CommunityApi, name).mockImplementation(() => {
      sent.push(name);
      return answer();
    });
  // Asked and answered at once, so no change is newer and the post is back at 4 likes.
  postCounts().ask()([post]);
});

test('a like and its end show at once, and are counted once each', async () => {
  const like = postCounts().toggleLike(post);
  expect(postCounts().of(post).numPraise).toBe(5);
  await like;
  expect(postCounts().of(post)).toEqual({ isPraise: true, numPraise: 5, numComment: 2 });
  // The second press finds the first under way and returns, so one `unlike` is sent.
  await Promise.all([postCounts().toggleLike(post), postCounts().toggleLike(post)]);
  expect(postCounts().of(post)).toEqual({ isPraise: false, numPraise: 4, numComment: 2 });
  expect(sent).toEqual(['like', 'unlike']);
});

test('a like that fails changes nothing, and can be given again', async () => {
  // The count goes from 4 to 5, and back to 4 with the refusal.
  answer = () => Promise.reject(new RequestFailure(1001, ''));
  await postCounts().toggleLike(post);
  expect(postCounts().of(post)).toMatchObject({ isPraise: false, numPraise: 4 });
  await postCounts().toggleLike(post);
  expect(sent).toEqual(['like', 'like']);
});

test('a like that a reloaded list knows already is not counted twice', async () => {
  // The list arrives while the like is under way and is passed over, so 5 doesn't become 6.
  answer = async () => postCounts().ask()([{ ...post, isPraise: true, numPraise: 5 }]);
  await postCounts().toggleLike(post);
  expect(postCounts().of(post).numPraise).toBe(5);
});

test('a list that was asked for before the like can not know it', async () => {
  const learn = postCounts().ask();
  await postCounts().toggleLike(post);
  // The like came after the asking, so the list's 4 is ignored. The next list is asked for later,
  // and its 9 holds.
  learn([post]);
  expect(postCounts().of(post)).toMatchObject({ isPraise: true, numPraise: 5 });
  postCounts().ask()([{ ...post, isPraise: true, numPraise: 9 }]);
  expect(postCounts().of(post).numPraise).toBe(9);
});
