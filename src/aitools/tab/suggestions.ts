import type { Suggestion } from '@/app/session/UserApi';
import type { TextKey } from '@/i18n/Translations';

/** What a card's button does. */
export type Step = 'categories' | 'followers' | 'teams' | 'campaigns';

export type SuggestionCard = {
  type: number;
  text: TextKey;
  /** The server's own words, in the text's place. */
  content?: string;
  button?: { title: TextKey; step: Step };
};

/** Its words are the server's. */
const FREE_TEXT = 100;

/** What can be suggested, in the order in which it is shown. */
const CARDS: SuggestionCard[] = [
  { type: 1, text: 'aitools.config1', button: { title: 'aitools.manage', step: 'categories' } },
  { type: 2, text: 'aitools.config2', button: { title: 'aitools.addFollower', step: 'followers' } },
  { type: 3, text: 'aitools.config3', button: { title: 'aitools.register', step: 'teams' } },
  { type: 4, text: 'aitools.config4', button: { title: 'aitools.search', step: 'campaigns' } },
  { type: 5, text: 'aitools.config5' },
  { type: FREE_TEXT, text: 'aitools.config6' },
];

/** The cards for what the server suggests. Types that we don't know yet are left out. */
export const cardsFor = (suggestions: Suggestion[]) =>
  CARDS.flatMap((card) =>
    suggestions
      .filter(({ type }) => Number(type) === card.type)
      .map(({ content }) => (card.type === FREE_TEXT ? { ...card, content } : card)),
  );
