import { Overlay } from './Overlay';

/** The sheet or box below `PageOverlay`. It stays when the page changes, and the back key closes it. */
export const Modal = new Overlay(1);
