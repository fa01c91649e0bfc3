import { openAddress } from './openAddress';

/** A browser keeps its settings to itself. */
export const openSettings = () => openAddress('app-settings:');
