/*
 * Checks the ratios of video and cover for whole, textual, partial and zero sizes. The third
 * column is the video's ratio, the fourth the cover's.
 */
import { coverRatio, videoRatio } from './aspectRatios';
import type { SocialNews } from './records';

// With half of the size, 1080 / 0 is infinite and doesn't count, so the video takes the cover's
// 500 / 500 = 1.
test.each<[string, Partial<SocialNews>, number | undefined, number | undefined]>([
  ['a video and its cover', { videoCoverWidth: 9, videoCoverHeight: 16, coverWidth: 5, coverHeight: 4 }, 9 / 16, 1.25],
  ['numbers as texts', { videoCoverWidth: '1280', videoCoverHeight: '800' }, 1.6, undefined],
  ['half of the size', { videoCoverWidth: 1080, coverWidth: 500, coverHeight: 500 }, 1, 1],
  ['sizes of 0', { videoCoverWidth: 0, videoCoverHeight: 0, coverWidth: 540, coverHeight: 0 }, undefined, undefined],
])('the shape of %s', (_, sizes, video, cover) => {
  const post = { id: 1, userId: 1, resourceType: 0, ...sizes };
  expect(videoRatio(post)).toBe(video);
  expect(coverRatio(post)).toBe(cover);
});
