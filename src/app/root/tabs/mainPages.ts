import { AppModel } from '@/app/AppModel';
import type { TabName } from '@/app/navigation/Routes';

/** The names of the main pages. The community is for Indonesia, and not for a store's reviewers. */
export function mainPages(): TabName[] {
  const hasCommunity = AppModel.country === 'ID' && !AppModel.reviewing;
  return hasCommunity ? ['home', 'community', 'aiTools', 'income', 'my'] : ['home', 'aiTools', 'income', 'my'];
}
