import { Pager } from '@/app/requests/Pager';
import { asList } from '@/app/tools/untrusted';
import { CommunityApi } from '../CommunityApi';
import { CommentKind, type SocialComment } from '../records';

/** How many replies are shown until the user asks for more. */
const PREVIEW = 2;

/** A comment on a post, and the replies below it. */
export class Conversation {
  private readonly pager = new Pager(
    (query) => CommunityApi.listComments({ ...query, sourceId: this.comment.id, sourceType: CommentKind.reply }),
    10,
  );
  private readonly firstReplies: SocialComment[];

  constructor(readonly comment: SocialComment) {
    this.firstReplies = asList(comment.replyCommentList);
    this.pager.recall(this.firstReplies.slice(0, PREVIEW));
  }

  get replies() {
    return this.pager.items;
  }

  get hasMore() {
    return this.pager.loaded ? this.pager.hasMore : this.firstReplies.length > PREVIEW;
  }

  get loading() {
    return this.pager.loading;
  }

  /** The first time, all replies that are known already come again, with more of them. */
  showMore = () => {
    if (this.pager.loaded) this.pager.next();
    else this.pager.refresh();
  };

  /** Where there are more replies than are shown, the new one is the last of those. */
  add(reply: SocialComment) {
    if (!this.hasMore) this.pager.add(reply, 'last');
  }

  remove(reply: SocialComment) {
    this.pager.remove(reply);
  }
}
