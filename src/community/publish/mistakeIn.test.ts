/*
 * Checks which text `mistakeIn` gives for posts just within and just beyond its limits.
 */
import type { MediaFile } from '@/platform/PickedMedia';
import { PostKind } from '../records';
import { mistakeIn } from './mistakeIn';

const MB = 1024 * 1024;
const file = (size: number) => ({ uri: '', type: '', width: 1, height: 1, size }) as MediaFile;
const { pictures, video } = PostKind;

// Pictures are rounded to whole MB before the comparison with 40: 40.5 becomes 41 and fails, a
// byte less becomes 40 and passes. Video and cover are not rounded, so one byte too many fails.
// With both too large, the cover is named, as it is checked first.
test.each<[string, number, string, number[], number | undefined, string | undefined]>([
  ['nothing written', pictures, '', [1], undefined, 'community.editContent'],
  ['only blanks', pictures, '  ', [1], undefined, undefined],
  ['no picture', pictures, 'a', [], undefined, 'community.selectPhoto'],
  ['40.5 MB of pictures', pictures, 'a', [40 * MB, MB / 2], undefined, 'community.photoSize'],
  ['a byte less', pictures, 'a', [40 * MB, MB / 2 - 1], undefined, undefined],
  ['no video', video, 'a', [], undefined, 'community.selectVideo'],
  ['a video of 200 MB and a cover of 2', video, 'a', [200 * MB], 2 * MB, undefined],
  ['a larger cover', video, 'a', [201 * MB], 2 * MB + 1, 'community.videoCoverSize'],
  ['a larger video', video, 'a', [200 * MB + 1], undefined, 'community.videoSize'],
])('%s', (_, kind, text, sizes, coverSize, mistake) => {
  const cover = coverSize === undefined ? undefined : file(coverSize);
  expect(mistakeIn({ kind, text, media: sizes.map(file), cover })).toBe(mistake);
});
