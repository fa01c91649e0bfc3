import { makeAutoObservable, observableShallow } from 'mobx';
import { succeeds } from '@/app/requests/succeeds';
import { ofUser } from '@/app/session/ofUser';
import { CommunityApi } from './CommunityApi';
import type { SocialNews } from './records';

type Counts = Required<Pick<SocialNews, 'isPraise' | 'numPraise' | 'numComment'>>;

/** The likes and comments of all posts that the user has seen, so that every list and page shows the same. */
class PostCounts {
  private readonly counts = new Map<number, Counts>();
  /** The posts whose like is on its way to the server. */
  private readonly underWay = new Set<number>();
  /** How much the user has changed so far, and when each post was last changed, by that count. */
  private changes = 0;
  private readonly changedAt = new Map<number, number>();

  constructor() {
    makeAutoObservable<PostCounts, 'counts' | 'underWay' | 'changes' | 'changedAt'>(this, {
      counts: observableShallow,
      underWay: false,
      changes: false,
      changedAt: false,
    });
  }

  /**
   * For whoever is about to load posts: gives a function that takes them. What the server says holds everywhere, but it
   * can't know yet what the user changes meanwhile.
   */
  ask() {
    const asked = this.changes;
    return (posts: SocialNews[]) => this.learn(posts, asked);
  }

  private learn(posts: SocialNews[], asked: number) {
    for (const post of posts) {
      const isOlder = this.underWay.has(post.id) || (this.changedAt.get(post.id) ?? 0) > asked;
      if (!isOlder) this.counts.set(post.id, countsIn(post));
    }
  }

  /** A post that was loaded for another user knows their like, and not the present one's. */
  of(post: SocialNews) {
    return this.counts.get(post.id) ?? { ...countsIn(post), isPraise: false };
  }

  /** Likes the post, or no longer, which shows at once. Of two quick presses only the first one counts. */
  async toggleLike(post: SocialNews) {
    if (this.underWay.has(post.id)) return;
    this.underWay.add(post.id);
    const isPraise = !this.of(post).isPraise;
    this.setLike(post, isPraise);
    const isDone = await succeeds(isPraise ? CommunityApi.like(post) : CommunityApi.unlike(post));
    this.setLike(post, isDone ? isPraise : !isPraise);
    this.underWay.delete(post.id);
  }

  addComment(post: SocialNews) {
    this.change(post, { numComment: this.of(post).numComment + 1 });
  }

  /** Posts that were loaded meanwhile may know of the like already. */
  private setLike(post: SocialNews, isPraise: boolean) {
    const known = this.of(post);
    const difference = Number(isPraise) - Number(known.isPraise);
    this.change(post, { isPraise, numPraise: Math.max(0, known.numPraise + difference) });
  }

  private change(post: SocialNews, change: Partial<Counts>) {
    this.changedAt.set(post.id, ++this.changes);
    this.counts.set(post.id, { ...this.of(post), ...change });
  }
}

const countsIn = ({ isPraise, numPraise, numComment }: SocialNews): Counts => ({
  isPraise: isPraise === true,
  numPraise: Number(numPraise) || 0,
  numComment: Number(numComment) || 0,
});

export const postCounts = ofUser(() => new PostCounts());
