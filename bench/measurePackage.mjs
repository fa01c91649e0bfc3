import { readdirSync, readFileSync } from 'node:fs';
import { eachMapping, TraceMap } from '@jridgewell/trace-mapping';

/** The size of an exported script package: in total, for each folder of ours, and for the largest libraries. */
export function measurePackage(folder) {
  const scripts = `${folder}/_expo/static/js/android`;
  const sizes = new Map();
  for (const name of readdirSync(scripts).filter((name) => name.endsWith('.js'))) {
    const script = readFileSync(`${scripts}/${name}`, 'utf8');
    const origins = originOfLines(readFileSync(`${scripts}/${name}.map`, 'utf8'));
    for (const [index, line] of script.split('\n').entries()) {
      const origin = origins[index] ?? 'src/i18n'; // the only JSON there is, which is packed without its origin
      sizes.set(origin, (sizes.get(origin) ?? 0) + Buffer.byteLength(line));
    }
  }

  const largest = [...sizes].sort(([, a], [, b]) => b - a);
  const ours = largest.filter(([origin]) => origin.startsWith('src/'));
  const libraries = largest.filter(([origin]) => !origin.startsWith('src/')).slice(0, 12);
  const total = largest.reduce((sum, [, size]) => sum + size, 0);
  return Object.fromEntries(
    [['total', total], ...ours, ...libraries].map(([origin, size]) => [origin, { KB: Math.round(size / 1024) }]),
  );
}

/** Every module has a line of its own. */
function originOfLines(map) {
  const origins = [];
  eachMapping(new TraceMap(map), ({ generatedLine, source }) => {
    origins[generatedLine - 1] ??= source?.match(/(?<=.*node_modules\/)[^/]+|src\/[^/]+/)?.[0];
  });
  return origins;
}
