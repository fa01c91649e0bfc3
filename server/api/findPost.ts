import { Refusal } from '../answer';
import type { Community } from '../world/Community';
import type { Person } from '../world/Person';

/** Finds a post for somebody who may see it: one that still waits is its author's alone. */
export function findPost({ posts }: Community, wanted: unknown, viewer?: Person) {
  const post = posts.find(({ id }) => id === Number(wanted));
  const maySee = post?.state === 'public' || (post?.state === 'waiting' && post.author === viewer);
  if (!post || !maySee) throw new Refusal(1001, 'There is no such post');
  return post;
}
