import type { Person } from './Person';

/** Below this many followers, creators are told how to get more. */
const FEW_FOLLOWERS = 1000;

/** What a creator could do next, by the numbers that the application knows. Who has done it all is encouraged. */
export function suggestionsFor({ followed, followers, leader, leadsLeaders, campaigns, profile }: Person) {
  const reasons = [
    { type: 1, applies: followed.length === 0 },
    { type: 2, applies: followers < FEW_FOLLOWERS },
    { type: 3, applies: !leader && !leadsLeaders },
    { type: 4, applies: campaigns.some(({ outcome }) => outcome === 1) },
  ];
  const suggestions = reasons.filter(({ applies }) => applies).map(({ type }) => ({ type, content: '' }));
  return suggestions.length > 0 ? suggestions : [{ type: 100, content: `${profile.name} ✨` }];
}
