import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';

/**
 * Money as the servers count it: whole rupiah in Indonesia, hundredths of the main unit elsewhere.
 * Some answers carry it as a text; add amounts up with `sumOf`, never with "+".
 */
export type MoneyAmount = number | string;

export const getPriceUnit = () => countrySetting('priceUnit');

/** How many of the servers' units make up one that users count in. */
export const priceBase = () => countrySetting('priceBase');

/** What is missing or no number counts as 0. */
export const sumOf = (...amounts: (MoneyAmount | null | undefined)[]) =>
  amounts.reduce<number>((sum, amount) => sum + (Number(amount) || 0), 0);

/**
 * The whole number that was typed. Decimals don't count. Where points stand between the thousands, as pages write them,
 * nothing counts until the last three digits are there.
 */
export function wholeNumber(typed: string) {
  const pattern = countrySetting('thousandsSign') === '.' ? /^(\d+|\d{1,3}(\.\d{3})+)$/ : /^(\d+)(\.\d*)?$/;
  const digits = typed.match(pattern)?.[1];
  return digits ? Number(digits.replaceAll('.', '')) : undefined;
}

/** What a user typed, as the servers count it. */
export const toServerAmount = (typed: MoneyAmount) => Math.round(sumOf(typed) * priceBase());

/** An amount without its unit: "1.500.000" in Indonesia, "123.45" elsewhere. Counts of other things come as the main unit. */
export function amountText(value: MoneyAmount | null | undefined, isMainUnit = false) {
  const number = sumOf(value) / (isMainUnit ? 1 : priceBase());
  const sign = countrySetting('thousandsSign');
  return grouped(sign === '.' ? Math.trunc(number) : number, sign); // there are no decimals with a point
}

/** An amount as it is shown: "Rp1.500.000". */
export const moneyText = (amount: MoneyAmount | null | undefined) => getPriceUnit() + amountText(amount);

/** What something costs, or from which price to which: "Rp10.000-20.000". Nothing where no price is known. */
export function getPrice(min?: MoneyAmount, max?: MoneyAmount) {
  const [lowest = 0, highest = 0] = [min, max].map((price) => sumOf(price)).filter((price) => price > 0);
  if (!lowest) return '';
  return moneyText(lowest) + (highest > lowest ? `-${amountText(highest)}` : '');
}

/** A sales target: "Rp5 juta" for whole millions of rupiah. */
export function targetText(amount: MoneyAmount | null | undefined) {
  const millions = sumOf(amount) / 1_000_000;
  const isShort = countrySetting('saysJuta') && millions >= 1 && Number.isInteger(millions);
  return isShort ? `${getPriceUnit()}${grouped(millions, '.')} ${I18n.t('component.juta')}` : moneyText(amount);
}

/** An Indonesian amount in short: "23,456.7K", "2.3M" for thousands of millions. */
export function formatMoneyNum(amount: MoneyAmount) {
  const value = sumOf(amount);
  const [unit, sign] = value >= 1_000_000_000 ? [1_000_000_000, 'M'] : value >= 1000 ? [1000, 'K'] : [1, ''];
  return grouped(Math.floor((value / unit) * 10) / 10, ',') + sign;
}

/** Sets the digits before the point in threes. */
const grouped = (number: MoneyAmount, separator: string) =>
  String(number).replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, separator));
