import type { CaseVideo } from '@/products/records';
import type { World } from './World';

/** The sample videos, by the name of their file. */
const TITLES = {
  'lip-tint': { id: 'Swatch 4 warna lip tint', th: 'สวอทช์ลิปทินท์ 4 สี' },
  unboxing: { id: 'Unboxing paket sampel', th: 'แกะกล่องสินค้าตัวอย่าง' },
  'tidy-desk': { id: 'Meja rapi dalam 5 menit', th: 'จัดโต๊ะใน 5 นาที' },
  'dancing-chart': { id: 'Rajin posting, penjualan naik', th: 'โพสต์ทุกวัน ยอดขายพุ่ง' },
  'three-tips': { id: '3 tips video yang bikin laris', th: '3 เคล็ดลับคลิปขายดี' },
  tumbler: { id: 'Kamu tim warna apa?', th: 'คุณทีมสีไหน?' },
  'hand-fan': { id: 'Buka, langsung sejuk', th: 'เปิดปุ๊บ เย็นปั๊บ' },
  'dried-mango': { id: 'Camilan sore', th: 'ของว่างยามบ่าย' },
  'three-looks': { id: 'Satu kaus putih, 3 gaya', th: 'เสื้อขาวตัวเดียว แต่งได้ 3 ลุค' },
  'add-product': { id: 'Cara menambah produk', th: 'วิธีเพิ่มสินค้า' },
};

export const makeClips = ({ hosts, language }: World): CaseVideo[] =>
  Object.entries(TITLES).map(([file, title]) => ({
    title: title[language],
    imgUrl: `${hosts.files}/videos/${file}.jpg`,
    videoUrl: `${hosts.files}/videos/${file}.mp4`,
  }));
