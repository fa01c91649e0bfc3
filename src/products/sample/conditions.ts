/*
 * Turns a product's requirements and a user's figures into conditions that are already judged and
 * worded. `conditionsOf` builds the one for the level, leaves the others to `readCondition`, and
 * drops what doesn't apply.
 */
import { I18n } from '@/app/I18n';
import type { GoodsInfo, ReceiveCondition, TiktokUser } from '../records';

/** What a free sample asks for, and what the user lacks of it. */
export type Condition = { isMet: boolean; text: string; lack: string };

/** The conditions of a product, the user's level first. Kinds that we don't know are the server's to judge. */
export function conditionsOf({ minGrade = 0, receiveConditionList = [] }: GoodsInfo, user: TiktokUser, grade = 0) {
  const level: Condition = {
    isMet: grade >= minGrade,
    text: `${I18n.t('goods.level')} ≥${minGrade}`,
    lack: `${I18n.t('goods.levelIsL')}${grade}`,
  };
  // Keeps the order of the product's list; a type without a case below yields `undefined` here.
  const others = receiveConditionList.map((condition) => readCondition(condition, user));
  // A minimum of 0 or 1 puts `false` in front, and the filter removes it along with the undefined
  // entries.
  return [minGrade > 1 && level, ...others].filter((condition): condition is Condition => Boolean(condition));
}

function readCondition({ type, valueInt = 0 }: ReceiveCondition, user: TiktokUser): Condition | undefined {
  // A missing figure counts as 0, and a missing creator status as not met.
  const { followers = 0, avgSalesVideoViews = 0, salesVideos = 0, creatorStatus = false } = user;
  // With `valueInt` 1000 and 800 followers, `isMet` is false, `text` ends in "≥1000" and `lack` in
  // "800". An equal figure is enough.
  const atLeast = (figure: number, label: string, lack: string) => ({
    isMet: figure >= valueInt,
    text: `${label} ≥${valueInt}`,
    lack: `${lack} ${figure}`,
  });
  switch (type) {
    case 1:
      return atLeast(followers, I18n.t('goods.followers'), I18n.t('goods.currentFollowing'));
    // A plain yes or no, for which `valueInt` plays no part.
    case 2:
      return {
        isMet: creatorStatus,
        text: I18n.t(creatorStatus ? 'goods.creatorMaketplace' : 'goods.becomeMaketplace'),
        lack: I18n.t('goods.goCreatorMaketplace'),
      };
    case 3:
      return atLeast(avgSalesVideoViews, I18n.t('goods.averageIn30'), I18n.t('goods.impressionsVideo'));
    case 4:
      return atLeast(salesVideos, I18n.t('goods.numOfVideo'), I18n.t('goods.currentVideo'));
  }
}
