import type { CaseVideo } from '@/products/records';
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
