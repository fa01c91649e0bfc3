/** What a list of members or sales is sorted by: a column, and whether the greatest come first. */
export type Order = { column: number; isDesc: boolean };

export const FIRST_ORDER: Order = { column: 0, isDesc: true };

/** As the servers are asked for it. */
export const sortedBy = ({ column, isDesc }: Order) => ({ sort: column + 1, sortType: isDesc ? 2 : 1 });
