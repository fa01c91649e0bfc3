import type { MediaFile } from './PickedMedia';

/** No browser ends a page while its user picks a file. */
export const lostShot = {
  expect: async (_type: string, _draft: unknown) => {},
  forget: async () => {},
  find: async <Draft>(): Promise<{ draft: Draft; shot?: MediaFile } | undefined> => undefined,
};
