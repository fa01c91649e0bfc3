import type { LocalFile } from './download';

/** A browser puts pictures and videos among its downloads. */
export const gallery = {
  isOpen: async () => true,

  async add({ uri, name }: LocalFile) {
    const link = document.createElement('a');
    link.href = uri;
    link.download = name;
    link.click();
  },
};
