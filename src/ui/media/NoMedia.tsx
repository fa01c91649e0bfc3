import { Look, lookOf } from '@/ui/Look';
import { EmptyState } from '@/ui/lists/EmptyState';

/** Stands on the black page of a picture or video, where a link names none. */
export const NoMedia = () => (
  <Look.Provider value={lookOf(true)}>
    <EmptyState />
  </Look.Provider>
);
