import dayjs from 'dayjs';
import 'dayjs/locale/id';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isEmptyStr } from './texts';

dayjs.extend(customParseFormat);
dayjs.locale('id'); // Indonesian month names, whatever the language of the interface

/** How the servers write every time, in the phone's time zone. */
const SERVER_FORMAT = 'DD/MM/yyyy HH:mm:ss';
const DISPLAY_FORMAT = 'DD MMM YYYY HH:mm:ss';

/** The library knows a year as "YYYY" only. */
const known = (format: string) => format.replaceAll('y', 'Y');

/** A point in time. What can't be read as one is not valid. */
export const parseTime = (text: string | null | undefined, format = SERVER_FORMAT) =>
  dayjs(isEmptyStr(text) ? null : text, known(format));

/** A server's time as it is shown. What is no time gives an empty text. */
export function formatDate(text: string | null | undefined, format = DISPLAY_FORMAT, inputFormat = SERVER_FORMAT) {
  const time = parseTime(text, inputFormat);
  return time.isValid() ? time.format(known(format)) : '';
}

export const getCurrentTimeStr = (format = SERVER_FORMAT) => dayjs().format(known(format));

/** A point in time, in milliseconds since 1970, as the servers write it. */
export const serverTime = (mills: number) => dayjs(mills).format(known(SERVER_FORMAT));

export const getDayStr = (daysAgo: number, format: string) => dayjs().subtract(daysAgo, 'day').format(known(format));

/** When today began, to be shown. */
export const day0 = () => dayjs().startOf('day').format(DISPLAY_FORMAT);

export const getMills = (text: string | null | undefined, format = SERVER_FORMAT) => parseTime(text, format).valueOf();

/** From the first time to the second, in milliseconds. */
export const getDiffMills = (first: string, second: string, format = SERVER_FORMAT) =>
  getMills(second, format) - getMills(first, format);

/** The same in hours and minutes: "1h20min". Nothing when no time is left. */
export function getHourMinStr(first: string, second: string) {
  const left = Math.round(getDiffMills(first, second) / 60_000);
  const [hours, minutes] = [Math.trunc(left / 60), left % 60];
  return (hours > 0 ? `${hours}h` : '') + (minutes > 0 ? `${minutes}min` : '');
}
