import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import { CommentKind, type NewComment, type SocialComment, type SocialNews } from '../records';
import { CommentThread, type Remark } from './CommentThread';
import type { Conversation } from './Conversation';

jest.mock('@/ui/overlays/Toast', () => ({ Toast: { info: jest.fn() } }));

const post: SocialNews = { id: 1, userId: 7, resourceType: 1, numComment: 25 };
const reply = { id: 20, userId: 9, nickname: 'Budi', sourceType: CommentKind.reply } as SocialComment;
const comments = [10, 11].map(
  (id) =>
    ({ id, userId: 8, nickname: 'Sinta', sourceType: CommentKind.comment, replyCommentList: [reply] }) as SocialComment,
);

let thread: CommentThread;
let sent: NewComment[];
let answer: () => Promise<unknown>;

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
    return { id: 100 + sent.length, ...comment };
  };
  thread = new CommentThread(post);
  thread.pager.refresh();
  await new Promise(setImmediate);
});

const conversation = (index: number) => thread.pager.items[index] as Conversation;
const shown = () => thread.pager.items.map(({ comment, replies }) => [comment.id, ...replies.map(({ id }) => id)]);

test('a new comment is the first, and counts as one more', async () => {
  postCounts().ask()([post]);
  thread.setDraft('Halo');
  await thread.publish();
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
  expect(conversation(0).comment).toMatchObject({ content: 'Halo', nickname: 'Rina', userId: 3 });
  expect(postCounts().of(post).numComment).toBe(26);
});

test('a new comment outlasts an older answer that is still under way', async () => {
  const answers: ((list: SocialComment[]) => void)[] = [];
  CommunityApi.listComments = () => new Promise((resolve) => answers.push((list) => resolve({ list, totalPage: 1 })));
  thread = new CommentThread(post);
  thread.pager.refresh();
  thread.setDraft('Halo');
  await thread.publish();
  answers[0]?.(comments);
  answers[1]?.([conversation(0).comment, ...comments]);
  await new Promise(setImmediate);
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
});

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
  answer = () => thread.delete({ conversation: conversation(0), comment: conversation(0).comment });
  thread.setDraft('Halo');
  await thread.publish(answered);
  expect(sent).toEqual([{ content: 'Halo', sourceType: CommentKind.reply, ...source }]);
  expect(shown()).toEqual([[11, 20, 101]]);
  expect(conversation(0).replies[1]?.sourceUserNickname).toBe(answered.comment.nickname);
});

test.each([
  ['', 0],
  ['null', 0],
  ['see https://example.com', 0],
  ['HTTP', 1],
  ['  ', 1],
])('of "%s" %i are sent', async (text, count) => {
  thread.setDraft(text);
  await thread.publish();
  expect(sent).toHaveLength(count);
  expect(thread.draft).toBe(count ? '' : text);
});

test('a comment that has arrived without an answer is seen, before it is sent again', async () => {
  answer = () => Promise.reject(new RequestFailure(NO_ANSWER, ''));
  CommunityApi.listComments = async () => ({ list: [{ ...reply, id: 101 }, ...comments], totalPage: 1 });
  thread.setDraft('Halo');
  await thread.publish();
  await new Promise(setImmediate);
  expect(shown()).toEqual([[101], [10, 20], [11, 20]]);
  expect(Toast.info).toHaveBeenLastCalledWith(expect.stringContaining('may have gone through'));
  thread.openDraft();
  expect(thread.draft).toBe('Halo');
});

test('a comment that fails while the next one is written waits below its post, for its author', async () => {
  answer = () => Promise.reject(new Error());
  thread.setDraft('first');
  const publishing = thread.publish();
  thread.setDraft('second');
  await publishing;
  expect(thread.draft).toBe('second');

  answer = async () => {};
  await thread.publish();
  const draftOf = (userId: number, below: SocialNews) => {
    Object.assign(UserModel, { userInfo: { userId } });
    const reopened = new CommentThread(below);
    reopened.openDraft();
    return reopened.draft;
  };
  expect(draftOf(4, post)).toBe('');
  expect(draftOf(3, { ...post, id: 2 })).toBe('');
  expect(draftOf(3, post)).toBe('first');
  expect(draftOf(3, post)).toBe('');
});

test.each<[string, object, () => Promise<unknown>]>([
  ['a guest who signs in', { token: '', userInfo: {} }, async () => {}],
  ['a user whose answer failed', {}, () => Promise.reject(new Error())],
])('%s still answers the same comment', async (_, user, outcome) => {
  Object.assign(UserModel, user);
  answer = outcome;
  thread.setDraft('Halo');
  await thread.publish({ conversation: conversation(1), comment: reply });

  Object.assign(UserModel, { token: 'mine', userInfo: { userId: 3 } });
  answer = async () => {};
  sent = [];
  thread = new CommentThread(post);
  thread.pager.refresh();
  await new Promise(setImmediate);
  await thread.publish(thread.openDraft());
  expect(sent).toEqual([expect.objectContaining({ content: 'Halo', sourceId: 20, replyCommentId: 11 })]);
  expect(shown()).toEqual([
    [10, 20],
    [11, 20, 101],
  ]);
  expect(thread.openDraft()).toBe(undefined);
});
