import { isFromThis, rememberFigures } from '@/income/earnings';
import type { TeamLimitBand } from '../records';
import { TeamApi } from '../TeamApi';

/** What the user and the members have sold this month. */
export const monthSales = rememberFigures('teamMonth', TeamApi.getMonthSales, isFromThis('month'));

/** How many members a team may have, by its sales. */
export async function loadLimits() {
  const answer = await TeamApi.getLimits();
  const bands: TeamLimitBand[] = JSON.parse(answer?.config ?? '');
  if (!Array.isArray(bands)) throw new Error('The limits are no list');
  return bands;
}
