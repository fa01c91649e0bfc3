/** A browser starts without a picture. */
export const splashScreen = { keep: () => {}, hide: () => {} };
