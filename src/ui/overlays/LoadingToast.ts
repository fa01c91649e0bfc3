import { Waiting } from './Waiting';

/**
 * A spinner with a word, for as long as the server is at work. Meanwhile the page below can be left, and no more.
 * The word is "Loading", unless `during` gets another one.
 */
export const LoadingToast = new Waiting<string>();
