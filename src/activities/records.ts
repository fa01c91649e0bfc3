import type { MoneyAmount } from '@/app/tools/money';

/** An activity that rewards sales. Both parts are missing when there is no such activity. */
export type RewardActivityInfo = {
  activity?: RewardActivity;
  /** Missing until the user has registered. */
  activityUser?: { gmvTarget: MoneyAmount; gmvActual: MoneyAmount; gmvEstimated: MoneyAmount };
};

type RewardActivity = {
  name: string;
  img: string;
  imgBackground: string;
  /** The pictures below the user's figures, before and after the target is reached. */
  imgUnfinished: string;
  imgFinished: string;
  imgRule: string;
  /** Whether it is too late to register. */
  isActivityEnd: boolean;
  award: MoneyAmount;
};
