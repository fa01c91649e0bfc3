/** A notification, as the server keeps it. */
export type MessageItem = {
  id: number;
  title: string;
  content: string;
  imgUrl: string;
  /** As "DD/MM/yyyy HH:mm:ss". */
  createTime: string;
  readStatus: boolean;
  /** Where a tap leads: a web address, or a route as JSON. Its params may name the oldest version that has the route. */
  redirectUrl: string;
};

/** A change of the user's points. */
export type ScoreRecord = {
  id: number;
  /** 1 and 2 concern a product. */
  type: number;
  /** Above 0 for points that were earned. */
  value: number;
  remark: string;
  productId?: number | string;
  /** As "DD/MM/yyyy HH:mm:ss". */
  createTime: string;
};
