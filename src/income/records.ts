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
