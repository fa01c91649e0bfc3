import type { Page } from '@/app/navigation/Routes';
import { Modal } from './Modal';
import { PageOverlay } from './PageOverlay';

/** Whether the user sees a page and no sheet over it: only then may it speak up by itself. */
export const isUncovered = (page: Page) => page.isFocused() && !PageOverlay.isOpen && !Modal.isOpen;
