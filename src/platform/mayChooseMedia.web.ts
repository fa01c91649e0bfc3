import { samplePhone } from './samplePhone';

/** A browser asks for nothing: its user hands over files. The sample phone has a gallery that can be closed. */
export const mayChooseMedia = async () => samplePhone?.mayUseGallery() ?? true;
