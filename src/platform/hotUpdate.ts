import * as Updates from 'expo-updates';

/** Names the script package that runs in place of the installed one, if one does. */
export const runningPackage = Updates.isEmbeddedLaunch ? '' : (Updates.updateId?.slice(0, 8) ?? '');

/**
 * Loads the newest package of a channel, to run from the next start on. Tells whether it is another one. If there is one,
 * `begin` says when to load it.
 * The phone refuses a package without the signature that the project asks for, and one that failed before.
 */
export async function loadNewestPackage(
  channel: string,
  begin: () => Promise<void>,
  onProgress: (share: number) => void,
) {
  if (!Updates.isEnabled) return false;
  // Phones refuse a header that `app.config.js` doesn't name.
  Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': channel });
  const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
  // A package that was withdrawn gives way to the installed one.
  const isWithdrawn = isRollBackToEmbedded && !Updates.isEmbeddedLaunch;
  if (!isAvailable && !isWithdrawn) return false;

  await begin();
  const listener = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
  try {
    const loaded = await Updates.fetchUpdateAsync();
    return loaded.isNew || loaded.isRollBackToEmbedded;
  } finally {
    listener.remove();
  }
}

export const restart = () => Updates.reloadAsync();
