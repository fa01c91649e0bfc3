import { readdirSync, statSync } from 'node:fs';

/** Journeys play the browser version as it was built last, which may be long ago. */
export default function noteOldBuild() {
  const built = statSync('dist/index.html', { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const changed = readdirSync('src', { recursive: true }).find((file) => statSync(`src/${file}`).mtimeMs > built);
  if (changed)
    console.warn(`\nThe browser version lacks the last change of src/${changed}: \`npm test\` builds it anew.\n`);
}
