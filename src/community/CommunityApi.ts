import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { HttpHelper } from '@/app/http/HttpHelper';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import type {
  Author,
  Complaint,
  ComplaintReasons,
  IntegralTask,
  NewComment,
  PublishBody,
  ResourceNiche,
  SocialComment,
  SocialNews,
  Survey,
} from './records';

const address = (path: string) => `${ApiEnvironment.getCommunityHost()}${path}`;

/** The community counts pages by other names than the rest of the servers. */
const paged = ({ page, limit }: PageQuery) => ({ pageNum: page, pageSize: limit });

const likeOf = ({ id, userId }: SocialNews) => ({ sourceId: id, sourceUserId: userId, sourceType: 1 });

/** The community has a server of its own, for all countries. Its numbers for `type` are fixed. */
export const CommunityApi = {
  /** The card above the posts. */
  getPromotion: () =>
    HttpHelper.readByPost<ResourceNiche | null>(address('/api/resource-niche'), { resourceNicheCode: 'COMMUNITY' }),

  listPosts: (query: PageQuery) =>
    HttpHelper.readByPost<PageResult<SocialNews>>(address('/api/social-news/recommend'), { ...paged(query), type: 1 }),
  listTips: (query: PageQuery) =>
    HttpHelper.readByPost<IntegralTask[] | null>(address('/api/social-news/recommend/task'), {
      ...paged(query),
      type: 3,
    }),
  /** Whether the user has read all tips. */
  hasReadTips: () => HttpHelper.readByPost<boolean>(address('/api/integral'), { type: 3 }),

  getPost: (id: number) => HttpHelper.get<SocialNews | null>(address('/api/social-news'), { id }),
  like: (post: SocialNews) => HttpHelper.post(address('/api/praise'), likeOf(post)),
  unlike: (post: SocialNews) => HttpHelper.delete(address('/api/praise'), likeOf(post)),
  /** The user has watched a video to its end. `taskId` is -1 outside the tips. */
  finishPlay: ({ sourceId, taskId }: { sourceId: number; taskId: number }) =>
    HttpHelper.report(
      address(`/api/social-news/finish-play?${new URLSearchParams({ sourceId: `${sourceId}`, taskId: `${taskId}` })}`),
    ),
  publish: (post: PublishBody) => HttpHelper.post(address('/api/social-news/publish'), post),
  deletePost: (id: number) => HttpHelper.delete(address('/api/social-news'), { id, type: 1 }),
  /** For moderators. */
  rejectPost: (id: number) => HttpHelper.post(address('/api/social-news/audit'), { id, type: 1 }),

  /** Of a post, or the replies to a comment. */
  listComments: ({ sourceId, sourceType, ...query }: PageQuery & Pick<SocialComment, 'sourceId' | 'sourceType'>) =>
    HttpHelper.readByPost<PageResult<SocialComment>>(address('/api/comments'), {
      sourceId,
      sourceType,
      ...paged(query),
    }),
  /** The answer lacks what the user knows: who wrote it, and to whom. */
  comment: (comment: NewComment) =>
    HttpHelper.post<Omit<SocialComment, keyof Author>>(address('/api/comments/publish'), comment),
  deleteComment: (id: number) => HttpHelper.delete(address('/api/comments'), { id }),

  /** It goes back with the answers, as it came. */
  getSurvey: (id: number) => HttpHelper.readByPost<Survey | null>(address('/api/survey'), { id }, { asItCame: true }),
  submitSurvey: (survey: Survey) => HttpHelper.post(address('/api/survey/submit'), survey),

  getComplaintReasons: () => HttpHelper.get<ComplaintReasons | null>(address('/api/complaint'), { complaintCode: '' }),
  complain: (complaint: Complaint) => HttpHelper.post(address('/api/complaint'), complaint),
};
