import type { Page } from '@playwright/test';
import type { Rule } from '../server/Control';
import { followLink } from './followLink';
import { expect, test } from './journey';
import { leaveOutFields } from './leaveOutFields';
import { pageNames, routeMaps } from './pageNames';

/** A text for every parameter that any page takes, be it a number, a record or a function. */
const nonsense = [...new Set(routeMaps.join().match(/\w+(?=\??: )/g))].map((name) => `&${name}=%C3%28`).join('');

const everything: Rule = { path: '' };

type State = { state: string; role?: 'nobody' | 'tollan'; parameters?: string; rule?: Rule; isSparing?: boolean };

const states: State[] = [
  { state: 'signed in' },
  { state: 'signed out', role: 'nobody' },
  { state: 'nonsensical parameters', parameters: `${nonsense}&toString=2` },
  { state: 'a server that fails', rule: { ...everything, status: 500 } },
  { state: 'a server that ends the session', rule: { ...everything, code: 501 } },
  { state: 'a silent server', rule: { ...everything, hang: true } },
  { state: 'a server that leaves out what it can', isSparing: true },
];

for (const { state, role = 'tollan', parameters = '', rule, isSparing } of states)
  test.describe(state, () => {
    test.use({ role });

    test('every page shows something, and no spinner for ever', async ({ page, server }) => {
      test.slow();
      await page.clock.install();
      const errors: string[] = [];
      page.on('pageerror', ({ message }) => errors.push(message));
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      await page.getByRole('tab', { name: 'Home' }).waitFor();
      if (rule) server.rules.push(rule);
      if (isSparing) await leaveOutFields(page);
      const ids = isSparing && `&id=1&goodsId=1&levelId=1&taskId=1&roomId=${server.creator.climb.rooms[0]?.id}`;

      const problems: string[] = [];
      for (const name of pageNames) {
        errors.length = 0;
        const found = await visit(page, name, ids || parameters, Boolean(rule?.hang));
        const crash = errors.find((error) => !error.startsWith('Failed to load resource'));
        if (found ?? crash) problems.push(`${name}: ${found ?? crash}`);
      }
      expect(problems).toEqual([]);
    });
  });

/** Opens a page and goes home again. Says what is wrong with it. */
async function visit(page: Page, name: string, parameters: string, silent: boolean) {
  await followLink(page, name + parameters);
  if (!(await becomes(page, (seen) => !document.querySelector('[role=tablist]')?.checkVisibility(seen))))
    return 'does not open';

  // Requests without an answer end after 20 seconds; a page may send one after the other.
  for (let request = 0; silent && request < 3; request++) await page.clock.fastForward(21_000);
  const isComplete = await becomes(page, (seen) => {
    const spinners = [...document.querySelectorAll('[role=progressbar]')].filter((spinner) =>
      spinner.checkVisibility(seen),
    );
    const pictures = [...document.querySelectorAll('img, video, iframe')].filter((picture) =>
      picture.checkVisibility(seen),
    );
    // biome-ignore lint/performance/useDomNodeTextContent: the pages below have texts too, but hidden ones
    return spinners.length === 0 && (document.body.innerText.trim() !== '' || pictures.length > 0);
  });
  const text = await page.innerText('body');
  if (!isComplete) return text ? 'loads for ever' : 'is blank';
  const [wrong] = text.match(/.*(undefined|NaN|%\{).*/) ?? [];
  if (wrong) return `says "${wrong}"`;

  // A phone that reads aloud takes a button as one element.
  const hidden = page.locator(':is(button, [role=button]) :is(button, [role=button], input)');
  if (await hidden.count()) return `has a button within a button: ${await hidden.first().innerText()}`;

  await followLink(page, `home${parameters}`);
  await becomes(page, (seen) => document.querySelector('[role=tablist]')?.checkVisibility(seen));
}

/** Covered pages keep their layout, but are not seen. */
const seen = { visibilityProperty: true };

const becomes = (page: Page, condition: (options: typeof seen) => unknown) =>
  page.waitForFunction(condition, seen, { timeout: 10_000 }).then(
    () => true,
    () => false,
  );
