import { readdirSync, readFileSync } from 'node:fs';
import { developerPages, linkedPages } from '../src/app/navigation/linkedPages';

/** The features' route maps, as text. */
export const routeMaps = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /^(\w+\/routes|app\/root\/coreRoutes)\.ts$/.test(file))
  .map((file) => readFileSync(`src/${file}`, 'utf8'));

/** The main pages and their bar, and the page to which the home page leads the invited. */
const others = ['home', 'community', 'aiTools', 'income', 'my', 'tab', 'InviteHallPage'];

/** Every other page that a link opens. */
export const pageNames = Object.keys({ ...linkedPages, ...developerPages }).filter((name) => !others.includes(name));
