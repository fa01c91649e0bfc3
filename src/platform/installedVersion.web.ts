import { expo } from '../../app.json';
import { samplePhone } from './samplePhone';

/** A browser always has the newest version; the sample phone may have another. */
export const installedVersion = samplePhone?.version ?? expo.version;
