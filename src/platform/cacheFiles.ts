import { File, Paths } from 'expo-file-system';

/** Texts too long for the key-value store, each in a file of its own. */
export const documents = {
  async read(name: string) {
    const file = new File(Paths.document, name);
    return file.exists ? file.text() : null;
  },

  async write(name: string, text: string) {
    new File(Paths.document, name).write(text);
  },
};
