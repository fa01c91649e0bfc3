import * as Clipboard from 'expo-clipboard';

/** How long to wait for a text, in milliseconds: a browser may ask the user first, who may never answer. */
const PATIENCE = 1500;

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
