/*
 * Lists, writes and deletes comments in threads of one level: a post has comments, and a comment
 * has a flat list of replies. A request names either a post or a comment as its source. Comments
 * are looked up across all posts, and the post found that way is then fetched through findPost for
 * the person who asks, just as when the post is named directly.
 */
import { type Context, Hono } from 'hono';
import { CommentKind, type NewComment } from '@/community/records';
import { answer, cut, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Community } from '../world/Community';
import { Comment } from '../world/Post';
import { mayModerate } from '../world/rights';
import { findPost } from './findPost';

const LONGEST = 280;

/** What creators write below posts. */
export function comments(community: Community) {
  /** Where a comment stands: its post, the comment that it is or replies to, and itself. */
  function find(id: number, c: Context<Api>) {
    const post = community.posts.find((post) => post.threadOf(id));
    const thread = post?.threadOf(id);
    // The id may be the thread itself or one of its replies, so the thread is searched together
    // with them.
    const comment = thread && [thread, ...thread.replies].find((one) => one.id === id);
    if (!comment) throw new Refusal(1001, 'There is no such comment');
    return { post: findPost(community, post?.id, c.get('person')), thread, comment };
  }

  return new Hono<Api>()
    .post('/comments', async (c) => {
      const { sourceId, sourceType, pageNum, pageSize } = await c.req.json();
      const isOfPost = sourceType === CommentKind.comment;
      // For a comment as the source, this gives the replies of its whole thread, even if the id is
      // that of a reply.
      const rows = isOfPost
        ? findPost(community, sourceId, c.get('person')).comments
        : find(sourceId, c).thread.replies;
      const { list, totalPage } = cut(rows, pageNum, pageSize);
      return answer(c, { list: list.map(({ record }) => record), totalPage });
    })
    .post('/comments/publish', async (c) => {
      const person = signedIn(c);
      const { content, sourceType, sourceId, replyCommentId } = await c.req.json<NewComment>();
      // A text of exactly 280 UTF-16 units passes, 281 are refused.
      if (!content || content.length > LONGEST) throw new Refusal(1001, 'Too short or too long');

      const write = (source: Comment['source']) => new Comment(community.newId(), person, content, Date.now(), source);
      if (sourceType === CommentKind.comment) {
        const post = findPost(community, sourceId, person);
        const comment = write(post);
        post.add(comment);
        return answer(c, withoutNames(comment));
      }
      const { thread, comment: answered } = find(sourceId, c);
      // An answer to a reply must also name its thread. If comment 5 has reply 8, answering 8
      // needs replyCommentId 5, while answering 5 itself needs no such proof.
      if (answered !== thread && thread.id !== replyCommentId)
        throw new Refusal(1001, 'It stands below another comment');
      const reply = write(answered);
      // The reply remembers which comment it answers, but is stored in the thread, which keeps the
      // list flat.
      thread.replies.push(reply);
      return answer(c, withoutNames(reply));
    })
    .delete('/comments', async (c) => {
      const person = signedIn(c);
      const { post, comment } = find((await c.req.json()).id, c);
      // The author of the post may delete what others wrote below it, as may the comment's own
      // author and moderators.
      if (![post.author, comment.author].includes(person) && !mayModerate(person))
        throw new Refusal(1001, "It is somebody else's comment");
      post.remove(comment);
      return answer(c);
    });
}

/** A new comment comes back without what its author knows. */
const withoutNames = ({ record: { id, sourceId, sourceType, content, commentTime } }: Comment) => ({
  id,
  sourceId,
  sourceType,
  content,
  commentTime,
});
