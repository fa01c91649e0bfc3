const HOUR = 3_600_000;

/** How many days and hours are left. The last hour counts until its end. */
export function timeLeft(mills: number) {
  const hours = Math.max(1, Math.floor(mills / HOUR));
  return { days: twoDigits(Math.floor(hours / 24)), hours: twoDigits(hours % 24) };
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
