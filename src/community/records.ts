/** A card that the server places on a page. */
export type ResourceNiche = {
  isShow?: boolean;
  title?: string;
  /** Pieces of text, separated by "^". After each comes its value in `placeholderStrList`. */
  content?: string;
  placeholderStrList?: string[];
  backgroundImageUrl?: string;
  /** The questionnaire or the post that the card opens. */
  resourceId?: number;
};

export type Author = {
  userId: number | string;
  avatar?: string;
  nickname?: string;
};

export const PostKind = { video: 0, pictures: 1 };

/** A post. Its likes and comments are shown as `postCounts` knows them. */
export type SocialNews = Author & {
  id: number;
  /** "Marbel" among them shows a badge. */
  userLabelList?: string[];
  tagList?: string[];
  content?: string;
  /** "yyyy-MM-DD HH:mm:ss", as all times of the community. */
  createTime?: string;
  /** One of `PostKind`. */
  resourceType: number;
  /** Up to 18 pictures, or one video. */
  resourceUrlList?: string[];
  coverUrl?: string;
  /** The size of the first picture, or of a video's cover. 0 is an unknown one. */
  coverWidth?: number | string;
  coverHeight?: number | string;
  /** The size of the video itself. */
  videoCoverWidth?: number | string;
  videoCoverHeight?: number | string;
  isPraise?: boolean;
  numPraise?: number;
  numComment?: number;
  /** Whether the user has read a tip. */
  isRead?: boolean;
};

export const CommentKind = { comment: 1, reply: 2 };

/** A comment on a post, or a reply to a comment. */
export type SocialComment = Author & {
  id: number;
  /** The post, or the comment that is answered. */
  sourceId: number;
  /** One of `CommentKind`. */
  sourceType: number;
  content?: string;
  commentTime?: string;
  /** Whom a reply answers. */
  sourceUserNickname?: string;
  /** The first replies to a comment on the post. */
  replyCommentList?: SocialComment[];
};

/** What is sent to publish a comment. */
export type NewComment = {
  content: string;
  /** One of `CommentKind`. */
  sourceType: number;
  /** The post or comment that is answered, and its author. */
  sourceId: number;
  sourceUserId: number | string;
  /** The comment on the post below which a reply to a reply stands. */
  replyCommentId?: number;
};

/** Tips on one subject, with the posts that give them. */
export type IntegralTask = {
  id: number;
  integralTaskName?: string;
  /** As the `content` of a `ResourceNiche`. */
  description?: string;
  placeholderStrList?: string[];
  backgroundImageUrl?: string;
  socialNewsVoList?: SocialNews[];
};

/** For what reasons a post can be reported. What isn't a list goes back as it came. */
export type ComplaintReasons = {
  complaintCode?: string;
  complaintType?: number | string;
  complaintOptionVOLists?: { id: number; optionsTitle: string }[];
};

export type Complaint = Pick<ComplaintReasons, 'complaintCode' | 'complaintType'> & {
  /** The chosen reason. */
  complainIdLists: number[];
  extContent: string;
  /** The post. */
  sourceId: number;
};

export type SurveyQuestion = {
  id: number;
  question?: string;
  /** A question without any needs no answer. */
  answerList?: { id: number; answer: string }[];
  /** The `id` of the chosen answer, alone in a list. */
  submitAnswer?: number[];
};

/** A questionnaire. Whatever else it holds goes back with the answers. */
export type Survey = {
  id?: number;
  description?: string;
  /** Whether the user has answered it. */
  hasFinish?: boolean;
  questionList?: SurveyQuestion[];
};

/** A post as it is published. */
export type PublishBody = Pick<
  SocialNews,
  'resourceType' | 'coverUrl' | 'coverWidth' | 'coverHeight' | 'videoCoverWidth' | 'videoCoverHeight'
> & {
  type: 0;
  content: string;
  resourceUrlList: string[];
};
