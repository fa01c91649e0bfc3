import { Parser } from 'htmlparser2';

/** A piece of text that looks the same from end to end. */
export type HtmlText = { text: string; bold?: boolean; italic?: boolean; underline?: boolean; link?: string };

/** What stands on lines of its own: texts, or a picture. */
export type HtmlBlock = { heading?: boolean; marker?: string; depth: number; texts: HtmlText[]; picture?: string };

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const lists = ['ul', 'ol'];
const blocks = [...headings, ...lists, 'p', 'div', 'li', 'blockquote', 'section', 'article', 'tr', 'dt', 'dd', 'hr'];
const cells = ['td', 'th'];
const bold = [...headings, 'b', 'strong', 'th'];
/** Their text is not meant for the reader. Neither is anything of them carried out. */
const silent = ['script', 'style', 'title', 'template', 'noscript', 'iframe', 'object', 'svg', 'select', 'textarea'];

type Element = { name: string; link?: string; items: number };

/**
 * Takes from an HTML text what may be shown: words, emphasis, lists, web links and pictures.
 * Whatever else it carries (scripts, frames, styles, other kinds of link) stays behind.
 */
export function readHtml(html: string): HtmlBlock[] {
  const found: HtmlBlock[] = [];
  const open: Element[] = [];
  const isIn = (names: string[]) => open.some(({ name }) => names.includes(name));
  let block: HtmlBlock = { depth: 0, texts: [] };

  function begin(marker?: string) {
    if (block.texts.some(({ text }) => text.trim())) found.push(block);
    const depth = open.filter(({ name }) => lists.includes(name)).length;
    block = { heading: isIn(headings), marker, depth, texts: [] };
  }

  function add(text: string) {
    if (isIn(silent)) return;
    const before = block.texts.at(-1)?.text ?? ' ';
    const words = text.replace(/[ \t\r\n]+/g, ' ').replace(/[ \n]$/.test(before) ? /^ / : /^$/, '');
    if (!words) return;
    const link = open.findLast((element) => element.link)?.link;
    block.texts.push({
      text: words,
      bold: isIn(bold),
      italic: isIn(['i', 'em']),
      underline: isIn(['u']) || Boolean(link),
      link,
    });
  }

  const parser = new Parser({
    onopentag(name, { href, src }) {
      const list = open.findLast((element) => lists.includes(element.name));
      open.push({ name, link: webAddress(href), items: 0 });
      if (cells.includes(name) && block.texts.length) add(' · ');
      if (name === 'br') block.texts.push({ text: '\n' });
      else if (name === 'li') begin(list?.name === 'ol' ? `${++list.items}.` : '•');
      else if (blocks.includes(name)) begin(block.texts.length ? undefined : block.marker);
      else if (name === 'img' && webAddress(src)) {
        begin();
        found.push({ depth: block.depth, texts: [], picture: webAddress(src) });
      }
    },

    ontext: add,

    onclosetag(name) {
      open.pop();
      if (blocks.includes(name)) begin();
    },
  });
  parser.end(String(html));
  begin();
  return found;
}

const webAddress = (address?: string) => (address && /^https?:\/\//i.test(address.trim()) ? address.trim() : undefined);
