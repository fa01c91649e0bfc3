import { getValueByKey } from '@/app/country/CountrySetting';
import { formatFansNum, formatRoundNum } from '@/app/tools/counts';
import { formatMoneyNum, getPriceUnit } from '@/app/tools/money';

/** How many pieces a creator sells, without the exact number: "2K+". */
export const roughCount = (pieces: number) => formatFansNum(formatRoundNum(pieces)) + orMore(pieces);

/** The same for what they earn their shops, in the main unit of the money: "฿60K+". */
export function roughRevenue(amount: number) {
  const format = getValueByKey('saysJuta') ? formatMoneyNum : formatFansNum;
  return getPriceUnit() + format(formatRoundNum(amount)) + orMore(amount);
}

const orMore = (value: number) => (value > 10 ? '+' : '');
