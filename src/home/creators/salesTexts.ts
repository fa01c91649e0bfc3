import { countrySetting } from '@/app/country/CountrySetting';
import { formatRoundNum, shortNumber } from '@/app/tools/counts';
import { formatMoneyNum, getPriceUnit } from '@/app/tools/money';

/** How many pieces a creator sells, without the exact number: "2K+". */
export const roughCount = (pieces: number) => shortNumber(formatRoundNum(pieces)) + orMore(pieces);

/** The same for what they earn their shops, in the main unit of the money: "฿60K+". */
export function roughRevenue(amount: number) {
  const format = countrySetting('saysJuta') ? formatMoneyNum : shortNumber;
  return getPriceUnit() + format(formatRoundNum(amount)) + orMore(amount);
}

const orMore = (value: number) => (value > 10 ? '+' : '');
