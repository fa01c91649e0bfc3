import { I18n } from '@/app/I18n';

/** The name of what sorts a list, and which way, for those who don't see the arrow. */
export const orderLabel = (name: string, ascending: boolean) =>
  I18n.t(ascending ? 'spoken.ascending' : 'spoken.descending', { name });
