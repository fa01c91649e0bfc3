/** The addresses of a sample world's servers. */
export type SampleHosts = Record<
  'app' | 'id' | 'th' | 'community' | 'admin' | 'tiktok' | 'files' | 'stranger' | 'courier',
  string
>;

/** A purchase as the sample phone's store knows it. */
export type SamplePurchase = { productId: string; mark: string; purchaseToken: string; isPaid: boolean };

/** In a browser the sample server plays the phone: `server/phone/samplePhone.js`. */
type SamplePhone = {
  hosts: SampleHosts;
  /** The installed version of the application. */
  version: string;
  /** Opens a link in another app; fails when no installed app takes it. */
  open: (link: string) => Promise<void>;
  share: (text: string) => Promise<void>;
  mayUseGallery: () => Promise<boolean>;
  /** Hears the name of what was added to the gallery. */
  save: (name: string) => Promise<void>;
  /** Opens the store, and says why nothing was bought there: '' for a purchase. */
  buy: (productId: string, mark: string) => Promise<string>;
  /** What was bought and isn't finished. */
  findPurchases: () => Promise<SamplePurchase[]>;
  finishPurchase: (token: string) => Promise<void>;
  /** Hears the links that are handed to the running application, until the function that it gives is called. */
  onLink: (listener: (link: string) => void) => () => void;
  /** Hears when the user comes back from another app, until the function that it gives is called. */
  onReturn: (listener: () => void) => () => void;
};

/** Absent on a phone, and wherever else no sample server stands behind the page. */
export const samplePhone = (globalThis as { samplePhone?: SamplePhone }).samplePhone;
