import type { Size } from './Size';

/** More pixels than any phone shows. */
const LONGEST_SIDE = 2048;

/** How wide a picture is made for the network. 0 when its size isn't known. */
export const reducedWidth = ({ width, height }: Size) =>
  Math.round(width * Math.min(1, LONGEST_SIDE / Math.max(width, height, 1)));
