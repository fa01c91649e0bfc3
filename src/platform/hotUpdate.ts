import * as Updates from 'expo-updates';

/** Names the script package that runs in place of the installed one, if one does. */
export const runningPackage = Updates.isEmbeddedLaunch ? '' : (Updates.updateId?.slice(0, 8) ?? '');

/**
 * Loads the newest package of a channel, to run from the next start on. Tells whether there is one.
 * The phone refuses a package without the signature that `app.json` asks for, and one that failed before.
 */
export async function loadNewestPackage(channel: string, onProgress: (share: number) => void) {
  if (!Updates.isEnabled) return false;
  // Phones refuse a header that `app.json` doesn't name.
  Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': channel });
  if (!(await Updates.checkForUpdateAsync()).isAvailable) return false;
  const listener = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
  try {
    return (await Updates.fetchUpdateAsync()).isNew;
  } finally {
    listener.remove();
  }
}

export const restart = () => Updates.reloadAsync();
