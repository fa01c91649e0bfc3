import { CommentKind, type PublishBody, type SocialComment, type SocialNews } from '@/community/records';
import type { Person } from './Person';
import { formatCommunityTime } from './time';

/** How many replies come with a comment. */
const FIRST_REPLIES = 3;

const asAuthor = ({ id, profile }: Person) => ({ userId: id, avatar: profile.head, nickname: profile.name });

/** A comment on a post, or a reply below one. */
export class Comment {
  /** Oldest first. */
  replies: Comment[] = [];

  constructor(
    readonly id: number,
    readonly author: Person,
    readonly content: string,
    readonly time: number,
    /** The post, or the comment that it answers. */
    readonly source: Post | Comment,
  ) {}

  get record(): SocialComment {
    const { id, author, content, time, source, replies } = this;
    return {
      ...asAuthor(author),
      id,
      content,
      sourceId: source.id,
      sourceType: source instanceof Post ? CommentKind.comment : CommentKind.reply,
      sourceUserNickname: source.author.profile.name,
      commentTime: formatCommunityTime(time),
      replyCommentList: replies.slice(0, FIRST_REPLIES).map((reply) => reply.record),
    };
  }
}

/** A post of the community, with all that creators have done with it. */
export class Post {
  /** Newest first. */
  comments: Comment[] = [];
  /** Comments that were deleted still count; replies never do. */
  commentCount = 0;
  likedBy = new Set<Person>();
  /** Who has read it as a tip: a video must be watched to its end. */
  readBy = new Set<Person>();
  state: 'waiting' | 'public' | 'rejected' = 'waiting';

  constructor(
    readonly id: number,
    readonly author: Person,
    readonly time: number,
    readonly body: Omit<PublishBody, 'type'>,
    readonly tagList: string[] = [],
    /** The likes of creators whom this world doesn't know. */
    private readonly olderLikes = 0,
  ) {}

  /** What the application gets of it. */
  recordFor(viewer?: Person): SocialNews {
    const { id, author, time, body, tagList, likedBy, commentCount } = this;
    return {
      ...asAuthor(author),
      ...body,
      id,
      tagList,
      userLabelList: author.profile.bossStatus ? ['Marbel'] : [],
      createTime: formatCommunityTime(time),
      isPraise: !!viewer && likedBy.has(viewer),
      numPraise: this.olderLikes + likedBy.size,
      numComment: commentCount,
    };
  }

  /** Decides about a post that still waits. */
  review(isApproved: boolean) {
    if (this.state === 'waiting') this.state = isApproved ? 'public' : 'rejected';
  }

  /** The comment on the post below which this one stands: itself, or what it replies to. */
  threadOf(commentId: number) {
    return this.comments.find(({ id, replies }) => id === commentId || replies.some((reply) => reply.id === commentId));
  }

  add(comment: Comment) {
    this.commentCount++;
    this.comments.unshift(comment);
  }

  remove(comment: Comment) {
    const others = (list: Comment[]) => list.filter((one) => one !== comment);
    this.comments = others(this.comments);
    for (const thread of this.comments) thread.replies = others(thread.replies);
  }
}
