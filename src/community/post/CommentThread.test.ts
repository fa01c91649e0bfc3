/*
 * Checks how a CommentThread publishes comments, places them in the list and deals with drafts.
 * Functions put on CommunityApi play the server: sent gathers what was posted, and answer decides
 * how posting ends, so a test replaces answer to make it fail or to let something happen
 * meanwhile. Before each test user 3 is signed in and a thread with the comments 10 and 11 is
 * loaded. As in the app, a text reaches the thread through drafts.
 */
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import { CommentKind, type NewComment, type SocialComment, type SocialNews } from '../records';
import { CommentThread, type Remark } from './CommentThread';
import type { Conversation } from './Conversation';
import { drafts } from './drafts';

// Lets the tests read which message came last without showing any.
jest.mock('@/ui/overlays/Toast', () => ({ Toast: { info: jest.fn() } }));

const post: SocialNews = { id: 1, userId: 7, resourceType: 1, numComment: 25 };
const reply = { id: 20, userId: 9, nickname: 'Budi', sourceType: CommentKind.reply } as SocialComment;
/**
 * Both comments have the same reply 20, so its id alone doesn't tell the conversation. This is why
 * a Remark names the conversation as well.
 */
const comments = [10, 11].map(
  (id) =>
    ({ id, userId: 8, nickname: 'Sinta', sourceType: CommentKind.comment, replyCommentList: [reply] }) as SocialComment,
);

let thread: CommentThread;
let sent: NewComment[];
/**
 * Awaited after the comment has been added to sent, so even a post that fails here is on record.
 */
let answer: () => Promise<unknown>;

const open = (below = post) => new CommentThread(below, { isFocused: () => true });

/** Writes where a comment is pressed, or the post's own box, and sends it. */
function publish(text: string, answered?: Remark) {
  drafts.write(thread.placeOf(answered), text);
  return thread.publish(answered);
}

beforeEach(async () => {
  Object.assign(UserModel, { token: 'mine', userInfo: { userId: 3, name: 'Rina' } });
  sent = [];
  answer = async () => {};
  LoginHelper.signInHere = jest.fn();
  CommunityApi.listComments = async () => ({ list: comments, totalPage: 1 });
  CommunityApi.deleteComment = async () => null;
  CommunityApi.comment = async (comment) => {
    sent.push(comment);
    await answer();
    // The comment is already in sent, so the first one gets the id 101.
    return { id: 100 + sent.length, ...comment };
  };
  thread = open();
  thread.pager.refresh();
  // setImmediate fires after the promises that are already resolving, so the first page is in
  // pager.items from here on.
  await new Promise(setImmediate);
});

const conversation = (index: number) => thread.pager.items[index] as Conversation;
/**
 * Reduces each conversation to ids, the comment's first: [11, 20, 101] is comment 11 with the
 * replies 20 and 101.
 */
const shown = () => thread.pager.items.map(({ comment, replies }) => [comment.id, ...replies.map(({ id }) => id)]);

test('a new comment is the first, and counts as one more', async () => {
  // Makes the post's 25 comments known first, so that the new one can count as the 26th.
  postCounts().ask()([post]);
  await publish('Halo');
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
  expect(conversation(0).comment).toMatchObject({ content: 'Halo', nickname: 'Rina', userId: 3 });
  expect(postCounts().of(post).numComment).toBe(26);
});

test('a new comment outlasts an older answer that is still under way', async () => {
  // Keeps the resolver of each list request, so that the test decides when an answer arrives.
  const answers: ((list: SocialComment[]) => void)[] = [];
  CommunityApi.listComments = () => new Promise((resolve) => answers.push((list) => resolve({ list, totalPage: 1 })));
  thread = open();
  thread.pager.refresh();
  await publish('Halo');
  // This request was made before publishing, so its list lacks 101, which must stay all the same.
  // The list of a second request, if there is one, contains 101, which must not appear twice then.
  answers[0]?.(comments);
  answers[1]?.([conversation(0).comment, ...comments]);
  await new Promise(setImmediate);
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
});

// The targets are functions because this table is built before beforeEach has filled the thread.
// An answer to a reply names two ids: the reply's as sourceId and that of the comment above it as
// replyCommentId.
test.each<[string, () => Remark, Partial<NewComment>]>([
  [
    'comment',
    () => ({ conversation: conversation(1), comment: conversation(1).comment }),
    { sourceId: 11, sourceUserId: 8 },
  ],
  [
    'reply',
    () => ({ conversation: conversation(1), comment: reply }),
    { sourceId: 20, sourceUserId: 9, replyCommentId: 11 },
  ],
])('the answer to a %s stands in its conversation, wherever that is by then', async (_, target, source) => {
  const answered = target();
  // Deletes conversation 10 while the answer is under way, so 11 moves from index 1 to 0. An
  // answer placed by its old index would miss it.
  answer = () => thread.delete({ conversation: conversation(0), comment: conversation(0).comment });
  await publish('Halo', answered);
  expect(sent).toEqual([{ content: 'Halo', sourceType: CommentKind.reply, ...source }]);
  expect(shown()).toEqual([[11, 20, 101]]);
  expect(conversation(0).replies[1]?.sourceUserNickname).toBe(answered.comment.nickname);
});

// Nothing goes out for an empty text, the word "null" or a text with a web address, and the draft
// stays as it was. "HTTP" alone and mere blanks are sent, which empties the draft.
test.each([
  ['', 0],
  ['null', 0],
  ['see https://example.com', 0],
  ['HTTP', 1],
  ['  ', 1],
])('of "%s" %i are sent', async (text, count) => {
  await publish(text);
  expect(sent).toHaveLength(count);
  expect(drafts.read(thread.placeOf())).toBe(count ? '' : text);
});

test('a comment whose answer is lost counts as published once it is there', async () => {
  // NO_ANSWER leaves open whether the comment arrived, so the message says just that and the draft
  // is kept.
  answer = () => Promise.reject(new RequestFailure(NO_ANSWER, ''));
  await publish('Halo');
  expect(Toast.info).toHaveBeenLastCalledWith(expect.stringContaining('may have gone through'));
  expect(drafts.read(thread.placeOf())).toBe('Halo');

  const arrived = { id: 101, userId: 3, content: 'Halo', sourceType: CommentKind.comment } as SocialComment;
  CommunityApi.listComments = async () => ({ list: [arrived, ...comments], totalPage: 1 });
  // answer still rejects, so the success can only come from finding comment 101 in the list, with
  // the same author and content.
  await thread.publish();
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
  expect(Toast.info).toHaveBeenLastCalledWith('Comment published.');
  expect(drafts.read(thread.placeOf())).toBe('');
});

const whoAnswers = () => ({ conversation: conversation(1), comment: reply });

// Each row gives the user at the time of sending, how sending ends, and what the post's own box
// holds afterwards. Only the refusal brings the text there as well.
test.each<[string, object, () => Promise<unknown>, string]>([
  ['a guest who signs in finds it', { token: '', userInfo: {} }, async () => {}, ''],
  ['one that nobody knows of stays', {}, () => Promise.reject(new RequestFailure(NO_ANSWER, '')), ''],
  ['a refused one can become a comment on the post', {}, () => Promise.reject(new RequestFailure(1001, '')), 'Halo'],
])('an answer waits at its comment: %s', async (_, user, outcome, belowPost) => {
  Object.assign(UserModel, user);
  answer = outcome;
  await publish('Halo', whoAnswers());

  Object.assign(UserModel, { token: 'mine', userInfo: { userId: 3 } });
  // A new thread shows that the draft doesn't depend on the one in which it was written.
  thread = open();
  thread.pager.refresh();
  await new Promise(setImmediate);
  expect(drafts.read(thread.placeOf())).toBe(belowPost);

  answer = async () => {};
  sent = [];
  // Nothing is written before this, so "Halo" must come from the draft that waited at reply 20.
  await thread.publish(whoAnswers());
  expect(sent).toEqual([expect.objectContaining({ content: 'Halo', sourceId: 20, replyCommentId: 11 })]);
  expect(shown()).toEqual([
    [10, 20],
    [11, 20, 101],
  ]);
  // After the refusal the text stood in two places; sending it from one has emptied the other too.
  expect(drafts.read(thread.placeOf())).toBe('');
});

test('a draft waits for its author, below its own post', () => {
  drafts.write(thread.placeOf(), 'Halo');
  // Each read uses a new thread. Another post or another user finds nothing, and the draft is
  // still there when user 3 returns.
  expect(drafts.read(open({ ...post, id: 2 }).placeOf())).toBe('');
  Object.assign(UserModel, { userInfo: { userId: 4 } });
  expect(drafts.read(open().placeOf())).toBe('');
  Object.assign(UserModel, { userInfo: { userId: 3 } });
  expect(drafts.read(open().placeOf())).toBe('Halo');
});
