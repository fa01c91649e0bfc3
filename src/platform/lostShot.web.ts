import type { MediaFile } from './PickedMedia';

/** No browser ends a page while its user picks a file. */
export const lostShot = {
  expect: async (_draft: unknown, _type?: string) => {},
  forget: async () => {},
  find: async <Draft>(): Promise<{ draft: Draft; shot?: MediaFile } | undefined> => undefined,
};
