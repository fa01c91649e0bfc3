import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { asJson } from '@/app/tools/untrusted';
import { isFromThis, rememberFigures } from '@/income/earnings';
import type { TeamLimitBand } from '../records';
import { TeamApi } from '../TeamApi';

/** What the user and the members have sold this month. */
export const monthSales = rememberFigures('teamMonth', TeamApi.getMonthSales, isFromThis('month'));

/** How many members a team may have, by its sales. */
export async function loadLimits() {
  const bands = asJson((await TeamApi.getLimits())?.config);
  if (!Array.isArray(bands)) throw new RequestFailure(EMPTY_ANSWER, 'The limits are no list');
  return bands as TeamLimitBand[];
}
