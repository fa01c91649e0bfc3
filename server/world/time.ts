/** In milliseconds, as all times. */
export const DAY = 86_400_000;

/** "DD/MM/yyyy HH:mm:ss", as the servers write every time. */
export function formatTime(time: number) {
  const [date, clock] = new Date(time + 7 * 3_600_000).toISOString().split('T') as [string, string]; // in Jakarta and Bangkok
  return `${date.split('-').reverse().join('/')} ${clock.slice(0, 8)}`;
}
