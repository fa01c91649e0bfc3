import * as Clipboard from 'expo-clipboard';

/**
 * How long to wait for a text, in milliseconds: a browser may ask the user first, who may never answer. A start on a slow
 * phone keeps it from answering for seconds, too.
 */
const PATIENCE = 5000;

export const clipboard = {
  read: () =>
    Promise.race([
      Clipboard.getStringAsync().catch(() => ''),
      new Promise<string>((resolve) => setTimeout(resolve, PATIENCE, '')),
    ]),

  async write(text: string) {
    await Clipboard.setStringAsync(text);
  },
};
