// All times are in milliseconds.

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** When today began, or a day before or after it: on this machine's clock, which is the phone's too. */
export const midnight = (daysAgo = 0, today = Date.now()) => new Date(today).setHours(-24 * daysAgo, 0, 0, 0);

const format = new Intl.DateTimeFormat('en-GB', { dateStyle: 'short', timeStyle: 'medium' });

/** "DD/MM/yyyy HH:mm:ss", as the servers write every time. */
export const formatTime = (time: number) => format.format(time).replace(',', '');

/** The moment that such a text names. */
export function readTime(text: string) {
  const [day, month, year, hour, minute, second] = text.split(/\D/).map(Number);
  return new Date(Number(year), Number(month) - 1, day, hour, minute, second).getTime();
}

/** "yyyy-MM-DD HH:mm:ss", as only the community writes them. */
export const formatCommunityTime = (time: number) => new Date(time).toLocaleString('sv');
