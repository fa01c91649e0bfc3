/**
 * Posts and comments that were written or deleted meanwhile move the server's pages, so that one may come again. It
 * keeps its first place.
 */
export const eachOnce = <Item extends { id: number }>(items: Item[]) => [
  ...new Map(items.map((item) => [item.id, item])).values(),
];
