import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import type { FigureProps } from '@/income/FigureView';
import type { TeamUserInfo } from '@/income/records';

/** Their names, counts, and explanations: for Wenlos, and for Tollans, of whom more is expected. */
const classes = [
  {
    title: 'team.top',
    count: 'excellentLowerCount',
    Wenlo: { heading: 'team.topCreator', text: 'team.topCreatorText', sales: 'topCreatorNum' },
    Tollan: { heading: 'team.topTollan', text: 'team.topTollanText', sales: 'topTollanNum' },
  },
  {
    title: 'team.potential',
    count: 'potentialLowerCount',
    Wenlo: { heading: 'team.wenloPotenial', text: 'team.wenloPotenialText', sales: 'potenialCreatorNum' },
    Tollan: { heading: 'team.tollanPotenial', text: 'team.tollanPotenialText', sales: 'potenialTollanNum' },
  },
  {
    title: 'team.general',
    count: 'generalLowerCount',
    Wenlo: { heading: 'team.wenloGeneral', text: 'team.wenloGeneralText', sales: undefined },
    Tollan: { heading: 'team.tollanGeneral', text: 'team.anotherTollan', sales: undefined },
  },
] as const;

/** How many members sell a lot, something, and little. */
export const memberClasses = (members: 'Wenlo' | 'Tollan', team?: Partial<TeamUserInfo>): FigureProps[] =>
  classes.map(({ title, count, [members]: { heading, text, sales } }) => ({
    title: I18n.t(title),
    heading: I18n.t(heading),
    explanation: I18n.t(text, { name: sales ? countrySetting(sales) : '' }),
    value: team && String(team[count] ?? 0),
  }));

/** The tabs of a list of members: all of them, or those of a class. */
export const memberTabs = () => [I18n.t('all'), ...classes.map(({ title }) => I18n.t(title))];
