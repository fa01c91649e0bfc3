import type { MoneyAmount } from '@/app/tools/money';

/** Estimated: from paid orders. Actual: from completed ones. */
type State = 'Est' | 'Actual';
/** The user, the user's members, and their members. */
type Team = 'lower' | 'lowerLower';

type Amounts =
  | `${'sales' | 'task'}Coin${State}`
  | 'activityCoin'
  /** What the user earns by the members, and by the members' members. */
  | `${'team' | 'partner'}${'Sales' | 'Task'}Coin${State}`
  /** What was sold. */
  | `${'gmv' | `${Team}Gmv`}${State}`;

type Counts =
  | `${'sales' | 'order' | 'product'}Quantity`
  | `${Team}${'Sales' | 'Order' | 'Product'}Quantity`
  /** How many members sold something, and how many were last seen in the last 7 days, in the last 28, and before. */
  | `${Team}SalesUserCount`
  | `lower${'Active' | 'Losting' | 'Losted'}UserCount`;

/** A creator's figures of one period. Those ending in "Prev" are of the period before. */
export type IncomeStats = Partial<Record<Amounts | Counts | `${Amounts | Counts}Prev`, MoneyAmount>>;

/** The user's own team: the figures of a period, and how the team stands now. Only period 0 tells the latter reliably. */
export type TeamUserInfo = IncomeStats & {
  userName: string;
  userHead: string;
  categoryTagList: string[];
  lowerCount: number;
  lowerLowerCount: number;
  /** How many members the team may have; 100000 or more is no limit. */
  maxLowerCount: number;
  lastMaxLowerCount: number;
  /** How often the limit can still be raised on trial. */
  remainIncreaseCount: number;
  /** 0 for a team that isn't among the first. */
  rank: number;
  statisticalTime: string;
  /** When the user joined the leader. */
  bindTime: string;
} & Partial<Record<`${'excellent' | 'potential' | 'general'}LowerCount`, number>>;
