import { UserModel } from '@/app/session/UserModel';
import { showLevelBrokerage } from '@/app/tools/levels';
import { sumOf } from '@/app/tools/money';
import type { EarningsPerPiece } from './records';

/** What the user earns with each piece sold: TikTok's commission, and our cashback for their level. */
export function productEarnAmount(product: EarningsPerPiece) {
  const cashback = UserModel.isLogin ? showLevelBrokerage(product) : product.gradeThreeBrokerage;
  return sumOf(product.creatorBrokerage, cashback);
}
