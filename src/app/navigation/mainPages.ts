import { AppModel } from '@/app/AppModel';
import { countrySetting } from '@/app/country/CountrySetting';
import type { TabName } from './Routes';

/** The names of the main pages. Not every country has the community, nor is it for a store's reviewers. */
export function mainPages(): TabName[] {
  const hasCommunity = countrySetting('hasCommunity') && !AppModel.reviewing;
  return hasCommunity ? ['home', 'community', 'aiTools', 'income', 'my'] : ['home', 'aiTools', 'income', 'my'];
}
