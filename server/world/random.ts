import { groupBy } from './groupBy';

/** Numbers from 0 to 1 that look random and are the same at every start. */
export function randomFrom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** The same rows in another order, which depends on the seed alone. */
export function shuffle<Row>(rows: Row[], seed: number) {
  const random = randomFrom(seed);
  return rows
    .map((row) => ({ row, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ row }) => row);
}

/** Shuffled too, but rows of one kind keep away from each other: no two lipsticks side by side. */
export function spread<Row>(rows: Row[], seed: number, kindOf: (row: Row) => unknown) {
  const random = randomFrom(seed);
  const kinds = groupBy(shuffle(rows, seed), kindOf);
  return [...kinds.values()]
    .flatMap((alike) => alike.map((row, index) => ({ row, place: (index + random()) / alike.length })))
    .sort((a, b) => a.place - b.place)
    .map(({ row }) => row);
}
