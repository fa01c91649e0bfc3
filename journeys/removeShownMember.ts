import type { Page } from '@playwright/test';

/** On the page of a member: lets them go, with a second press on the button that does it. */
export async function removeShownMember(page: Page) {
  await page.getByRole('button', { name: 'Remove Member' }).click();
  await page.getByRole('dialog').getByText('Remove Member').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Agree' }).dblclick();
}
