import type { Page } from '@playwright/test';

/** Records keep their numbers and states, and further records. Whatever else they may hold is missing. */
export const leaveOutFields = (page: Page) =>
  page.route('**/api/**', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    await route.fulfill({ response, json: { ...answer, data: leaveOut(answer.data) } });
  });

const isKept = ([name, value]: [string, unknown]) =>
  typeof value === 'object' || /(id|status|type|level|grade|count|page|code|token)$/i.test(name);

function leaveOut(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(leaveOut);
  if (typeof value !== 'object' || !value) return value;
  const kept = Object.entries(value).filter(isKept);
  return Object.fromEntries(kept.map(([name, field]) => [name, leaveOut(field)]));
}
