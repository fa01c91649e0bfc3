/** In points, or a picture's in pixels. */
export type Size = { width: number; height: number };
