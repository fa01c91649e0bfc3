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
