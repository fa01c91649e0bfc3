/** A length of time such as "01:30". Hours count as minutes. */
export function clockText(seconds: number) {
  const whole = Math.round(seconds) || 0;
  return [Math.floor(whole / 60), whole % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
