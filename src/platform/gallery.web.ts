import type { LocalFile } from './LocalFile';
import { samplePhone } from './samplePhone';

/** A browser puts pictures and videos among its downloads. */
export const gallery = {
  isOpen: async () => samplePhone?.mayUseGallery() ?? true,

  async add({ uri, name }: LocalFile) {
    const link = document.createElement('a');
    link.href = uri;
    link.download = name;
    link.click();
    await samplePhone?.save(name);
  },
};
