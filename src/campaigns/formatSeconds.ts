import { sumOf } from '@/app/tools/money';

/** The length of a video: "45s", "1m30s". A whole minute or hour stays "60s" or "60m0s". */
export function formatSeconds(length: number) {
  let seconds = Math.trunc(sumOf(length));
  let minutes = 0;
  let hours = 0;
  if (seconds > 60) [minutes, seconds] = [Math.trunc(seconds / 60), seconds % 60];
  if (minutes > 60) [hours, minutes] = [Math.trunc(minutes / 60), minutes % 60];
  return [hours && `${hours}h`, minutes && `${minutes}m`, `${seconds}s`].filter(Boolean).join('');
}
