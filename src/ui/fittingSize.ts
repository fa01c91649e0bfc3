/** The type size in which an amount stands on one line of so many points with all its digits: `largest`, or a smaller one. */
export function fittingSize(amount: string, room: number, largest: number) {
  const points = amount.replace(/[^.,]/g, '').length;
  const width = DIGIT * (amount.length - points) + POINT * points;
  return Math.min(largest, Math.floor(room / width));
}

/** How wide the widest type of phones writes them, as parts of its size. */
const DIGIT = 0.62;
const POINT = 0.3;
