/*
 * Serves posts, likes and the tips that pay coins, and joins them with the routes for comments and
 * forms under one path. Nearly every route gets its post through findPost with the person who
 * asks, and then changes the sets that the post holds, such as who has read or liked it. Feeds and
 * tips are computed from those on each request. Visitors can read, but whatever is written in
 * somebody's name needs a signed-in person.
 */
import { Hono } from 'hono';
import { PostKind, type PublishBody, type SocialNews } from '@/community/records';
import { CoinSource } from '@/follows/records';
import { answer, cut, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Community } from '../world/Community';
import type { Person } from '../world/Person';
import { Post } from '../world/Post';
import { mayModerate, mayPublish } from '../world/rights';
import { comments } from './comments';
import { communityForms } from './communityForms';
import { findPost } from './findPost';

/** The coins that the tips promise for each of their videos. */
const COINS_OF_TIP = 5;

/** The community of both countries. */
export function community(community: Community, files: string) {
  // A tip's number is its position counted from 1, and postsOf expects the same number. The list
  // is built anew for each viewer, and without one nothing is marked as read.
  const tipsFor = (viewer?: Person) =>
    community.tips.map((tip, index) => ({
      id: index + 1,
      integralTaskName: tip.name,
      description: tip.description,
      placeholderStrList: tip.values,
      backgroundImageUrl: `${files}/community/${tip.background}.svg`,
      socialNewsVoList: community
        .postsOf(index + 1)
        .map((post): SocialNews => ({ ...post.recordFor(viewer), isRead: !!viewer && post.readBy.has(viewer) })),
    }));

  const posts = new Hono<Api>()
    .post('/social-news/recommend', async (c) => {
      const { pageNum, pageSize } = await c.req.json();
      const { list, totalPage } = cut(community.publicPosts, pageNum, pageSize);
      return answer(c, { list: list.map((post) => post.recordFor(c.get('person'))), totalPage });
    })
    .post('/social-news/recommend/task', (c) => answer(c, tipsFor(c.get('person'))))
    .post('/integral', (c) => {
      const posts = tipsFor(signedIn(c)).flatMap(({ socialNewsVoList }) => socialNewsVoList);
      // True as soon as the person has read every post of every tip, and also when the tips hold
      // no posts.
      return answer(
        c,
        posts.every(({ isRead }) => isRead),
      );
    })
    .get('/social-news', (c) => {
      const person = c.get('person');
      const post = findPost(community, c.req.query('id'), person);
      // Pictures count as read once they are opened. Other posts have to be reported through
      // finish-play. No coins are booked here.
      if (person && post.body.resourceType === PostKind.pictures) post.readBy.add(person);
      return answer(c, post.recordFor(person));
    })
    .delete('/social-news', async (c) => {
      const person = signedIn(c);
      const post = findPost(community, (await c.req.json()).id, person);
      if (post.author !== person) throw new Refusal(1001, "It is somebody else's post");
      community.posts = community.posts.filter((one) => one !== post);
      return answer(c);
    })
    .post('/social-news/publish', async (c) => {
      const person = signedIn(c);
      if (!mayPublish(person)) throw new Refusal(1001, 'Only for publishers');
      // The type is taken out, so the post keeps only the remaining fields.
      const { type: _, ...body } = await c.req.json<PublishBody>();
      const isComplete = body.content && body.resourceUrlList.length > 0;
      // Each address must begin with the folder of the application's own files, so a single
      // foreign one refuses the whole post.
      if (!isComplete || !body.resourceUrlList.every((url) => url.startsWith(`${files}/app/`)))
        throw new Refusal(1001, 'A post is a text with files from our own store');
      const post = new Post(community.newId(), person, Date.now(), body);
      person.posts.push(post);
      // Put in front, because the list runs from new to old. The author's list holds the same
      // object, so a later change of its state shows in both.
      community.posts.unshift(post);
      return answer(c);
    })
    .post('/social-news/audit', async (c) => {
      const person = signedIn(c);
      if (!mayModerate(person)) throw new Refusal(1001, 'Only for moderators');
      // The post stays in the list and only its state changes, unlike a deletion by its author,
      // which takes it out.
      findPost(community, (await c.req.json()).id, person).state = 'rejected';
      return answer(c);
    })
    .post('/social-news/finish-play', (c) => {
      const person = signedIn(c);
      const { sourceId, taskId } = c.req.query();
      const post = findPost(community, sourceId, person);
      // The post must belong to the tip that is named and be unread by this person. As the read
      // mark belongs to the post and not to the tip, a video in two tips pays 5 coins once. Any
      // other call succeeds without paying.
      if (community.postsOf(Number(taskId)).includes(post) && !post.readBy.has(person)) {
        post.readBy.add(person);
        person.book('coins', CoinSource.newUserGift, COINS_OF_TIP);
      }
      return answer(c);
    })
    .post('/praise', async (c) => {
      const person = signedIn(c);
      // Likes are kept as a set of people, so a second like from the same person changes nothing.
      findPost(community, (await c.req.json()).sourceId, person).likedBy.add(person);
      return answer(c);
    })
    .delete('/praise', async (c) => {
      const person = signedIn(c);
      findPost(community, (await c.req.json()).sourceId, person).likedBy.delete(person);
      return answer(c);
    });

  return new Hono<Api>()
    .route('/api', posts)
    .route('/api', comments(community))
    .route('/api', communityForms(community, files));
}
