import { readdirSync, readFileSync } from 'node:fs';

/** What no link opens: the main pages and their bar, the guide, and the hall to which the home page leads the invited. */
const others = ['home', 'community', 'aiTools', 'income', 'my', 'tab', 'GuidePage', 'InviteHallPage'];

/** The features' route maps, as text. */
export const routeMaps = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /^(\w+\/routes|app\/root\/coreRoutes)\.ts$/.test(file))
  .map((file) => readFileSync(`src/${file}`, 'utf8'));

/** Every page that a link opens. */
export const pageNames = routeMaps
  .flatMap((map) => [...map.matchAll(/^ {2}(\w+): (?:forUser\()?\(\) =>/gm)].map(([, name = '']) => name))
  .filter((name) => !others.includes(name));
