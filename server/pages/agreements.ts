/*
 * Builds the pages of the agreements from texts kept here in Indonesian and Thai. In each list the
 * first text is the title and the rest are paragraphs. The names of the pages are the same in both
 * languages and are part of their addresses, so renaming one breaks the links to it.
 */
import { html } from 'hono/html';
import { webPage } from './webPage';

/** Titles and paragraphs, by country and the name of their page. */
const agreements: Record<'id' | 'th', Record<string, string[]>> = {
  id: {
    agreement: [
      'Kebijakan Privasi',
      'Vantaro hanya menyimpan data yang diperlukan agar Anda bisa berjualan sebagai kreator: akun TikTok, kontak, dan rekening penarikan.',
      'Data Anda tidak dijual kepada siapa pun. Penjual hanya melihat nama TikTok dan alamat pengiriman untuk sampel yang Anda ajukan.',
      'Anda dapat menghapus akun kapan saja. Setelah itu seluruh data pribadi dihapus dalam 30 hari.',
    ],
    perjanjian: [
      'Perjanjian Kampanye',
      'Dengan mengikuti kampanye, Anda setuju mengunggah video asli buatan sendiri sebelum batas waktu.',
      'Bonus dibayarkan setelah video disetujui dan tetap tayang selama masa kampanye.',
    ],
    recharge: [
      'Perjanjian Isi Ulang Koin',
      'Koin hanya dapat dipakai di dalam Vantaro dan tidak dapat ditukar kembali menjadi uang.',
      'Pembelian diproses oleh toko aplikasi Anda. Koin masuk setelah toko mengonfirmasi pembayaran.',
    ],
  },
  th: {
    agreement: [
      'นโยบายความเป็นส่วนตัว',
      'Vantaro เก็บเฉพาะข้อมูลที่จำเป็นต่อการขายของครีเอเตอร์ ได้แก่ บัญชี TikTok ช่องทางติดต่อ และบัญชีสำหรับถอนเงิน',
      'เราไม่ขายข้อมูลของคุณให้ใคร ร้านค้าเห็นเพียงชื่อ TikTok และที่อยู่จัดส่งของสินค้าตัวอย่างที่คุณขอ',
      'คุณลบบัญชีได้ทุกเมื่อ ข้อมูลส่วนตัวทั้งหมดจะถูกลบภายใน 30 วัน',
    ],
    perjanjian: [
      'ข้อตกลงแคมเปญ',
      'เมื่อเข้าร่วมแคมเปญ คุณตกลงอัปโหลดวิดีโอที่สร้างเองก่อนหมดเวลา',
      'โบนัสจะจ่ายหลังจากวิดีโอผ่านการอนุมัติและยังเผยแพร่อยู่ตลอดแคมเปญ',
    ],
    recharge: [
      'ข้อตกลงการเติมเหรียญ',
      'เหรียญใช้ได้เฉพาะใน Vantaro และแลกคืนเป็นเงินไม่ได้',
      'การซื้อดำเนินการโดยแอปสโตร์ของคุณ เหรียญจะเข้าหลังจากสโตร์ยืนยันการชำระเงิน',
    ],
  },
};

/** An agreement by the name of its page, "id_agreement.html", with links to the others. */
export function agreement(page: string) {
  // "th_recharge.html" gives "th" and "recharge".
  const [country = '', name = ''] = page.replace('.html', '').split('_');
  // Whatever isn't "th" gets the Indonesian texts, also an address without a country.
  const texts = agreements[country === 'th' ? 'th' : 'id'];
  // An unknown name gives the title "Vantaro" and no paragraphs; as no name is left out below, the
  // page then links to all three agreements.
  const [title = 'Vantaro', ...paragraphs] = texts[name] ?? [];
  const others = Object.entries(texts).filter(([other]) => other !== name);
  // The inner `title` is that of the other agreement. Links repeat the country as the address gave
  // it, not the language chosen, so "xx_agreement.html" shows Indonesian and leads to
  // "xx_recharge.html".
  const content = html`<h1>${title}</h1>
    ${paragraphs.map((text) => html`<p>${text}</p>`)}
    ${others.map(([other, [title]]) => html`<p><a href="/agree/${country}_${other}.html">${title}</a></p>`)}`;
  return webPage(title, content);
}
