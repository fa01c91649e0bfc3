import { Look, lookOf } from '@/ui/Look';
import { Footer } from '@/ui/lists/Footer';

/** Stands on the black page of a picture or video, where a link names none. */
export const NoMedia = () => (
  <Look.Provider value={lookOf(true)}>
    <Footer />
  </Look.Provider>
);
