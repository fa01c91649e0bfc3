const MILLION = 1_000_000;

/** A version as a number to compare: "1.10.0" is more than "1.9.9". A text without three parts counts as 0. */
export function getVersionNumber(version: string) {
  const [major = 0, minor = 0, patch] = version.split('.').map(Number);
  return patch === undefined ? 0 : (major * MILLION + minor) * MILLION + patch;
}
