import type { TextKey } from '@/i18n/Translations';

/** What campaigns are sorted by, with the server's codes. */
export const Order = { recommended: 0, bonus: 1, participants: 2, newest: 3 } as const;

/** The first tab stands for either of these orders, and opens the choice between them. */
export const FIRST_TAB = Order.recommended;

export const firstOrders: { id: number; name: TextKey }[] = [
  { id: Order.recommended, name: 'mission.allRecommand' },
  { id: Order.participants, name: 'mission.totalNumberPeople' },
];
