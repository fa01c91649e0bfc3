import { makeAutoObservable } from 'mobx';
import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { asList } from '@/app/navigation/params';
import { type PageQuery, type PageResult, Pager } from '@/app/requests/Pager';
import { succeeds } from '@/app/requests/succeeds';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { isEmptyStr } from '@/app/tools/texts';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import { CommentKind, type NewComment, type SocialComment, type SocialNews } from '../records';
import { Conversation } from './Conversation';

/** A comment, or a reply, and the conversation in which it stands. */
export type Remark = { comment: SocialComment; conversation: Conversation };

type Unsent = { content: string; author: unknown; post: number; answered?: Remark };

/**
 * Comments that could not be published. Each waits until its author writes below the same post again; a guest's, until
 * somebody does who has signed in.
 */
const unsent: Unsent[] = [];

/** What is said below a post, for as long as its page is open. */
export class CommentThread {
  readonly pager = new Pager(
    (query) => this.load(query),
    20,
    ({ comment }: Conversation) => comment.id,
  );

  /** What is being written. It stays when the sheet is closed. */
  draft = '';
  /** What a draft answers that was given back. */
  answered?: Remark;

  constructor(readonly post: SocialNews) {
    makeAutoObservable(this, { post: false, pager: false, answered: false }, { autoBind: true });
  }

  setDraft(text: string) {
    this.draft = text;
  }

  /**
   * Gives a draft back that was not published, if no other was begun since. Tells what is answered: what the user has
   * chosen, or else what that draft answered.
   */
  openDraft(chosen?: Remark) {
    if (!this.draft) {
      const { userId } = UserModel.userInfo;
      const isOwn = ({ author, post }: Unsent) => (!author || author === userId) && post === this.post.id;
      const index = unsent.findIndex(isOwn);
      const found = index < 0 ? undefined : unsent.splice(index, 1)[0];
      this.draft = found?.content ?? '';
      this.answered = found?.answered;
    }
    return chosen ?? this.answered;
  }

  /** Publishes the draft below the post, or as an answer. */
  async publish(answered?: Remark) {
    const content = this.draft;
    if (isEmptyStr(content)) return;
    if (content.includes('http')) return Toast.info(I18n.t('community.cannotConnect'));

    const { head: avatar, name: nickname, userId = '' } = UserModel.userInfo;
    const draft = { content, author: userId, post: this.post.id, answered };
    this.setDraft('');
    if (!UserModel.isLogin) {
      unsent.push(draft);
      return LoginHelper.signInHere();
    }
    const counts = postCounts(); // the user's, even if the answer comes after they have left
    try {
      const answer = await CommunityApi.comment({ content, ...this.sourceOf(answered) });
      const comment = { ...answer, avatar, nickname, userId, sourceUserNickname: answered?.comment.nickname };
      if (answered) this.shown(answered.conversation).add(comment);
      else {
        this.pager.add(new Conversation(comment), 'first');
        if (this.pager.refreshing) this.pager.refresh(); // the answer under way may not know it yet
        counts.addComment(this.post);
      }
      Toast.info(I18n.t('community.commentPublished'));
    } catch (failure) {
      unsent.push(draft);
      const mayHaveArrived = (failure as RequestFailure).code === NO_ANSWER;
      if (mayHaveArrived) this.pager.renew(); // then it shows
      Toast.info(I18n.t(mayHaveArrived ? 'error.mayHaveArrived' : 'community.commentPublishteFailed'));
    }
  }

  async delete({ comment, conversation }: Remark) {
    const isDeleted = await LoadingToast.during(succeeds(CommunityApi.deleteComment(comment.id)));
    Toast.info(I18n.t(isDeleted ? 'community.deleteSuccess' : 'community.deleteFailed'));
    if (!isDeleted) return;
    if (comment === conversation.comment) this.pager.remove(conversation);
    else conversation.remove(comment);
  }

  private async load(query: PageQuery): Promise<PageResult<Conversation>> {
    const ofPost = { sourceId: this.post.id, sourceType: CommentKind.comment };
    const answer = await CommunityApi.listComments({ ...query, ...ofPost });
    return { ...answer, list: asList(answer?.list).map((comment) => new Conversation(comment)) };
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
