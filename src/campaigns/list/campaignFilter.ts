import { shortNumber } from '@/app/tools/counts';
import { toServerAmount } from '@/app/tools/money';
import { NO_LIMIT } from '@/app/tools/noLimit';
import { type Range, type Scale, scaleOf } from '@/ui/forms/ranges';

/** What campaigns may ask for: followers, the user's level, and sales in the main unit of the money. */
export type CampaignFilter = Record<'followers' | 'level' | 'sales', Range>;

export const NO_FILTER: CampaignFilter = { followers: {}, level: {}, sales: {} };

const BOUNDS = [0, 30_000, 60_000, 100_000, 200_000, NO_LIMIT];

export const SCALES: Record<keyof CampaignFilter, Scale> = {
  followers: scaleOf(BOUNDS, shortNumber, ' - '),
  level: {
    presets: [1, 2, 3].map((min) => ({ min, max: 3 })),
    label: ({ min, max }) => (min === max ? `L${max}` : `≥ L${min}`),
  },
  sales: scaleOf(BOUNDS, shortNumber),
};

/** The filter as the server takes it. A range that lacks a bound narrows nothing down, and no level is too high. */
export function filterQuery({ followers, level, sales }: CampaignFilter) {
  return {
    ...(isComplete(followers) && { minFollowers: followers.min, maxFollowers: followers.max }),
    minGrade: level.min,
    ...(isComplete(sales) && { minGmv: toServerAmount(sales.min), maxGmv: toServerAmount(sales.max) }),
  };
}

const isComplete = (range: Range): range is Required<Range> => range.min !== undefined && range.max !== undefined;
