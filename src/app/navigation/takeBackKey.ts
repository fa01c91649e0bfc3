import { onBackKey } from '@/platform/backKey';
import type { Page } from './Routes';

/** Has the back key leave a page as its arrow does, which may ask first. Gives a function that ends it. */
export const takeBackKey = (page: Page, leave: () => void) =>
  onBackKey(() => {
    if (!page.isFocused()) return false;
    leave();
    return true;
  });
