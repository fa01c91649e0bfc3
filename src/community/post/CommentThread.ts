import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { whenElsewhere } from '@/app/navigation/whenElsewhere';
import { type PageQuery, type PageResult, Pager } from '@/app/requests/Pager';
import { submit } from '@/app/requests/submit';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { isEmptyStr } from '@/app/tools/texts';
import { asList } from '@/app/tools/untrusted';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import { CommentKind, type NewComment, type SocialComment, type SocialNews } from '../records';
import { isOwn } from '../rights';
import { Conversation } from './Conversation';
import { drafts } from './drafts';

/** A comment, or a reply, and the conversation in which it stands. */
export type Remark = { comment: SocialComment; conversation: Conversation };

/** The threads of all pages that are open. Whoever leaves a post and comes back has another one. */
const openThreads = new Set<CommentThread>();

/** What is said below a post, for as long as its page is open. */
export class CommentThread {
  readonly pager = new Pager(
    (query) => this.load(query),
    20,
    ({ comment }: Conversation) => comment.id,
  );

  constructor(
    readonly post: SocialNews,
    private readonly page: Page,
  ) {}

  /** Loads the comments, and gives a function to call when the page goes. */
  open = () => {
    openThreads.add(this);
    this.pager.refresh();
    const stopListening = whenElsewhere(() => this.pager.failed && this.pager.tryAgain());
    return () => {
      stopListening();
      openThreads.delete(this);
    };
  };

  /** Where the draft of a comment on the post waits, or that of an answer. */
  placeOf(answered?: Remark) {
    return answered ? `comment ${answered.comment.id}` : `post ${this.post.id}`;
  }

  /** Publishes the draft below the post, or as an answer. */
  async publish(answered?: Remark) {
    const place = this.placeOf(answered);
    const content = drafts.read(place);
    if (isEmptyStr(content)) return;
    if (content.includes('http')) return Toast.info(I18n.t('community.cannotConnect'));
    if (!UserModel.isLogin) return LoginHelper.signInHere();

    const { head: avatar, name: nickname, userId = '' } = UserModel.userInfo;
    const author = { avatar, nickname, userId };
    const isDone = await submit(this.page, {
      name: `publish at ${place}: ${content}`,
      send: async () => {
        const comment = await CommunityApi.comment({ content, ...this.sourceOf(answered) });
        this.show({ ...comment, ...author }, answered);
      },
      hasArrived: async () => !answered && this.hasArrived(content),
      renew: (failure) => failure && this.pager.renew(),
      success: I18n.t('community.commentPublished'),
      refusal: () => {
        if (!drafts.read(this.placeOf())) drafts.write(this.placeOf(), content); // what it answers may be gone
        return I18n.t('community.commentPublishteFailed');
      },
    });
    if (!isDone) return;
    drafts.forget(content);
    this.renewOthers();
  }

  async delete({ comment, conversation }: Remark) {
    const isDone = await submit(this.page, {
      name: `delete comment ${comment.id}`,
      send: () => CommunityApi.deleteComment(comment.id),
      renew: (failure) => {
        if (failure) this.pager.renew();
        else if (comment === conversation.comment) this.pager.remove(conversation);
        else conversation.remove(comment);
      },
      success: I18n.t('community.deleteSuccess'),
      refusal: () => I18n.t('community.deleteFailed'),
    });
    if (isDone) this.renewOthers();
  }

  /** Whoever has come back to the post meanwhile sees what they did there before. */
  private renewOthers() {
    for (const thread of openThreads) if (thread !== this && thread.post.id === this.post.id) thread.pager.renew();
  }

  private async load(query: PageQuery): Promise<PageResult<Conversation>> {
    const ofPost = { sourceId: this.post.id, sourceType: CommentKind.comment };
    const answer = await CommunityApi.listComments({ ...query, ...ofPost });
    return { ...answer, list: asList(answer?.list).map((comment) => new Conversation(comment)) };
  }

  /** After a lost answer: whether such a comment of the user's has come since. It is among the newest, which come first. */
  private async hasArrived(content: string) {
    if (!this.pager.loaded) return false; // it may be an older one
    const known = new Set(this.pager.items.map(({ comment }) => comment.id));
    const { list } = await this.load({ page: 1, limit: 20 });
    const found = list.find(({ comment }) => !known.has(comment.id) && isOwn(comment) && comment.content === content);
    if (found) this.show(found.comment);
    return !!found;
  }

  /** Shows what the user has just written. */
  private show(comment: SocialComment, answered?: Remark) {
    if (answered) {
      this.shown(answered.conversation).add({ ...comment, sourceUserNickname: answered.comment.nickname });
      return;
    }
    this.pager.add(new Conversation(comment), 'first');
    postCounts().addComment(this.post);
  }

  /** The same conversation as it stands there by now: the comments may have loaded again. */
  private shown(chosen: Conversation) {
    return this.pager.items.find(({ comment }) => comment.id === chosen.comment.id) ?? chosen;
  }

  /** A reply to a reply also says below which comment it stands. */
  private sourceOf(answered?: Remark): Omit<NewComment, 'content'> {
    const { id: sourceId, userId: sourceUserId } = answered?.comment ?? this.post;
    if (!answered) return { sourceType: CommentKind.comment, sourceId, sourceUserId };
    const { id } = answered.conversation.comment;
    return { sourceType: CommentKind.reply, sourceId, sourceUserId, ...(id !== sourceId && { replyCommentId: id }) };
  }
}
