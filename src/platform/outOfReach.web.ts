/** For a view that is covered or leaving: the keyboard doesn't get there. */
export const outOfReach = (isSo: boolean) => ({ inert: isSo });
