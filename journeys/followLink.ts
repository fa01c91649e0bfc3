import type { Page } from '@playwright/test';

/** Hands the running application a link to a page, as another app does: "GoodDetail&id=12". */
export const followLink = (page: Page, link: string) =>
  page.evaluate(`samplePhone.handOver('vantaro://open?pageName=${link}')`);
