/*
 * Defines the boards that `LeaderboardView` shows: a title key, remembered rows and a formatter
 * for each. Their order is the tab order.
 */
import { I18n } from '@/app/I18n';
import { Remembered } from '@/app/requests/Remembered';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import type { InviteRankEntry } from '../records';
import { TeamApi } from '../TeamApi';

/**
 * The rank type is part of the name, which keeps the boards apart. An answer without a list
 * becomes [], so it counts as loaded and empty.
 */
const remember = (rankType: 2 | 3) =>
  new Remembered(
    'everybody',
    `leaders_${rankType}`,
    async () => (await TeamApi.listLeaderboard({ rankType }))?.list ?? [],
  );

type Leaderboard = { title: TextKey; rows: Remembered<InviteRankEntry[]>; figureOf: (row: InviteRankEntry) => string };

/** Who has earned most, and who has invited most. */
export const leaderboards: Leaderboard[] = [
  { title: 'incomeText', rows: remember(3), figureOf: ({ salesAmount }) => moneyText(salesAmount) },
  {
    title: 'invite.invitationCount',
    rows: remember(2),
    figureOf: ({ lowerCount }) => `${lowerCount} ${I18n.t('invite.person')}`,
  },
];
