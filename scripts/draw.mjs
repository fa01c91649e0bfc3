/**
 * Draws the pictures of `src/res` from `art/`, whose README says how: `npm run draw`, or `npm run draw nav/` for one
 * folder. Every picture comes in three densities, except the phone's icon and splash (`app/`). The drawings need the
 * fonts "Noto Sans" and "Noto Sans Thai".
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';

const [folder = ''] = process.argv.slice(2);

/** The name of a picture and its drawing; an animation has one for each frame. */
const drawings = new Map();

for (const [name, icon] of Object.entries(JSON.parse(readFileSync('art/icons.json', 'utf8'))))
  drawings.set(name, drawIcon(icon));

for (const file of readdirSync('art/drawings', { recursive: true }).sort()) {
  if (!file.endsWith('.svg')) continue;
  const svg = readFileSync(path.join('art/drawings', file), 'utf8');
  const animation = file.match(/^(.+\.gif)\//)?.[1];
  if (animation) drawings.set(animation, [...(drawings.get(animation) ?? []), svg]);
  else drawings.set(file.replace(/\.svg$/, ''), svg);
}

const chosen = [...drawings].filter(([name]) => name.startsWith(folder));
for (const [name, drawing] of chosen) {
  const target = path.join('src/res', name);
  mkdirSync(path.dirname(target), { recursive: true });
  if (Array.isArray(drawing)) await saveAnimation(target, drawing);
  else await savePicture(target, drawing);
}
console.log(`${chosen.length} pictures drawn`);

function drawIcon({ icon, size, color = '#000000', stroke = 2, fill = 'none', width = size, height = size }) {
  const shapes = readFileSync(`node_modules/lucide-static/icons/${icon}.svg`, 'utf8').replace(
    /^[\s\S]*?<svg[^>]*>/,
    '',
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 24 24" fill="${fill}" stroke="${color}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${shapes}`;
}

async function savePicture(target, drawing) {
  const { dir, name, ext } = path.parse(target);
  const densities = path.basename(dir) === 'app' ? [1] : [1, 2, 3];
  for (const density of densities) {
    const picture = render(drawing, density);
    const encoded =
      ext === '.jpg'
        ? picture.flatten({ background: '#fff' }).jpeg({ quality: 90 })
        : picture.png({ compressionLevel: 9 });
    await encoded.toFile(path.join(dir, `${name}${density > 1 ? `@${density}x` : ''}${ext}`));
  }
}

async function saveAnimation(target, drawings) {
  const frames = await Promise.all(drawings.map((drawing) => render(drawing, 2).png().toBuffer()));
  await sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => 80), loop: 0 })
    .toFile(target);
}

function render(drawing, density) {
  return sharp(Buffer.from(drawing), { density: 72 * density });
}
