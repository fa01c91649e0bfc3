import { formatDate } from '@/app/tools/dates';

/** The day of a server's time: "05 Mar 2027". */
export const dayText = (time?: string) => formatDate(time, 'DD MMM YYYY');

/** "05 Mar 2027 - 12 Mar 2027". A day that isn't known is left out. */
export const periodText = (start?: string, end?: string) => [dayText(start), dayText(end)].filter(Boolean).join(' - ');
