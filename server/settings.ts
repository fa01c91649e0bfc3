import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** What the application is built with, as far as the servers have to know it too. */
export const settings = parseEnv(readFileSync('.env', 'utf8'));
