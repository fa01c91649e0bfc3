/** For a view that is covered or leaving. Only browsers have a keyboard that would get there. */
export const outOfReach = (_isSo: boolean) => ({});
