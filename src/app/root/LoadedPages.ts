import { type ComponentType, createContext } from 'react';

/** Pages by route name. */
export type Pages = Record<string, () => ComponentType<never>>;

/** The pages that have arrived: at first only what the start shows. */
export const LoadedPages = createContext<Pages>({});
