import type { CaseVideo, MaterialVideo, VideoType } from '@/products/records';
import { shuffle } from './random';
import type { World } from './World';

/** The sample videos by the name of their file. Their pictures are full of words, so each country has its own. */
const TITLES = {
  id: {
    'lip-tint': 'Swatch 3 warna lip tint',
    unboxing: 'Unboxing paket sampel',
    'tidy-desk': 'Meja rapi dalam 5 menit',
    'dancing-chart': 'Rajin posting, penjualan naik',
    'three-tips': '3 tips video yang bikin laris',
    tumbler: 'Kamu tim warna apa?',
    'add-product': 'Cara menambah produk',
  },
  th: {
    'hand-fan': 'เปิดปุ๊บ เย็นปั๊บ',
    'dried-mango': 'ของว่างยามบ่าย',
    'three-looks': 'เสื้อขาวตัวเดียว แต่งได้ 3 ลุค',
  },
};

export const makeClips = ({ hosts, language }: World): CaseVideo[] =>
  Object.entries(TITLES[language]).map(([file, title]) => ({
    title,
    imgUrl: `${hosts.files}/videos/${file}.jpg`,
    videoUrl: `${hosts.files}/videos/${file}.mp4`,
  }));

/** Videos for creators to post as their own, by their type, and examples by others. */
export function makeMaterial(
  world: World,
  seed: number,
): { videoTypeList: VideoType[]; videoList: MaterialVideo[]; caseVideoList: CaseVideo[] } {
  const clips = shuffle(makeClips(world), seed);
  const names = world.language === 'id' ? ['Ulasan', 'Cara pakai'] : ['รีวิว', 'วิธีใช้'];
  return {
    videoTypeList: names.map((name, index) => ({ id: index + 1, name })),
    videoList: clips.slice(-5).map((clip, index) => ({ ...clip, typeId: 1 + (index % 2) })),
    caseVideoList: clips.slice(0, 3),
  };
}
