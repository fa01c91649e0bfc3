import { File, Paths } from 'expo-file-system';

/** Texts too long for the key-value store, each in a file of its own. A phone that is full may delete them. */
export const cacheFiles = {
  async read(name: string) {
    const file = new File(Paths.cache, name);
    return file.exists ? file.text() : null;
  },

  async write(name: string, text: string) {
    new File(Paths.cache, name).write(text);
  },
};
