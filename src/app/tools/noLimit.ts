/** The upper price, or other upper bound, that stands for none. */
export const NO_LIMIT = 10_000_000_000;
