import * as Clipboard from 'expo-clipboard';

export const clipboard = {
  /** The text on the clipboard, '' when there is none to have. */
  async read() {
    try {
      // An iPhone asks the user before it gives a text, and takes as long as the user does. So ask only if there is one.
      return (await Clipboard.hasStringAsync()) ? await Clipboard.getStringAsync() : '';
    } catch {
      return '';
    }
  },

  async write(text: string) {
    await Clipboard.setStringAsync(text);
  },
};
