/*
 * Turns one fixed table of prize steps into the level records of a sample world. Amounts are kept
 * once, in rupiah, and converted by the world's country, while the rules text follows its
 * language, so the two are chosen independently. The table's order matters: ids come from it, and
 * the rooms code takes the five levels by position, the closed one fourth.
 */
import { type ActivityLevel, OPEN_LEVEL } from '@/prizes/records';
import type { World } from './World';

/** A level of the prize ladder, and what its rooms ask for besides. */
export type Level = ActivityLevel & { goodsCount: number; memberTarget: number };

/** In rupiah: the prize, what the creator has to sell, and each member. One level isn't open. */
const LEVELS = [
  { award: 100_000, target: 2_000_000, ofMember: 200_000, goods: 3, members: 1, places: 4, repeats: true },
  { award: 500_000, target: 5_000_000, ofMember: 500_000, goods: 4, members: 2, places: 5 },
  { award: 2_000_000, target: 20_000_000, ofMember: 1_000_000, goods: 5, members: 3, places: 6, linksWorkOnce: true },
  { award: 10_000_000, target: 100_000_000, ofMember: 2_000_000, goods: 6, members: 4, places: 8, isClosed: true },
  { award: 150_000_000, target: 1_000_000_000, ofMember: 5_000_000, goods: 6, members: 5, places: 10 },
];

/** How many rupiah one of the server's units is worth. */
const RATE = { ID: 1, TH: 4 };

export function makeLevels({ country, language }: World): Level[] {
  // For TH, the first award of 100,000 becomes 25,000 units and its target of 2,000,000 becomes
  // 500,000; for ID both stay as they are.
  const inUnits = (rupiah: number) => rupiah / RATE[country];
  // Flags that a row leaves out arrive in `terms` as undefined, which gives an open level, a
  // `tokenValidCount` of 0 and no repeats.
  return LEVELS.map(({ award, target, ofMember, goods, members, places, ...terms }, index) => ({
    id: index + 1,
    status: terms.isClosed ? 0 : OPEN_LEVEL,
    award: inUnits(award),
    targetGmv: inUnits(target),
    memberTarget: inUnits(ofMember),
    goodsCount: goods,
    inviteUserCount: members,
    maxRoomUserCount: places,
    tokenValidCount: terms.linksWorkOnce ? 1 : 0,
    isAllowRepeatCreate: !!terms.repeats,
    comfortAwardPct: 10,
    description: RULES[language](goods, members),
  }));
}

/**
 * Initialised after `makeLevels` is defined, so that function can't be called while this module is
 * still loading. The 30 days and both 10% figures are plain text here: a change to
 * `comfortAwardPct` has to be repeated in each language.
 */
const RULES = {
  id: (goods: number, members: number) => `<h2>Cara meraih hadiah</h2>
<p>Kampanye berlangsung 30 hari. Selesaikan tiga tugas sebelum waktunya habis:</p>
<ul>
<li>Tambahkan ${goods} produk wajib ke etalase TikTok kamu.</li>
<li>Capai target pendapatan dari penjualan.</li>
<li>Ajak kreator lain. ${members} anggota harus mencapai target mereka sendiri.</li>
</ul>
<h2>Kapan hadiah dibayar</h2>
<p>Hadiah masuk ke saldo setelah semua pesanan selesai. Pesanan yang dikembalikan tidak dihitung.</p>
<h2>Jika grup belum lengkap</h2>
<p>Kalau etalase dan penjualanmu sudah selesai, kamu boleh melepas grup dan langsung menerima hadiah hiburan: 10% dari hadiah, ditambah 10% untuk setiap anggota yang berhasil.</p>`,
  // Has the same sections and takes the same two counts as the Indonesian text, so the terms must
  // be changed in both together.
  th: (goods: number, members: number) => `<h2>วิธีรับรางวัล</h2>
<p>แคมเปญใช้เวลา 30 วัน ทำสามภารกิจให้ครบก่อนหมดเวลา</p>
<ul>
<li>เพิ่มสินค้าที่กำหนด ${goods} รายการลงในโชว์เคส TikTok</li>
<li>ทำรายได้จากการขายให้ถึงเป้าหมาย</li>
<li>ชวนครีเอเตอร์คนอื่น สมาชิก ${members} คนต้องทำเป้าหมายของตัวเองให้ถึง</li>
</ul>
<h2>รับรางวัลเมื่อไร</h2>
<p>รางวัลจะเข้ายอดเงินเมื่อคำสั่งซื้อทั้งหมดเสร็จสมบูรณ์ คำสั่งซื้อที่คืนสินค้าจะไม่ถูกนับ</p>
<h2>ถ้ากลุ่มยังไม่ครบ</h2>
<p>เมื่อโชว์เคสและยอดขายของคุณครบแล้ว คุณสละกลุ่มและรับรางวัลปลอบใจได้ทันที คือ 10% ของรางวัล และเพิ่มอีก 10% ต่อสมาชิกที่ทำสำเร็จหนึ่งคน</p>`,
};
