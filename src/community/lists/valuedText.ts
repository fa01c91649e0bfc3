import { asList, asText } from '@/app/tools/untrusted';

/** What a text of pieces between "^" says: after each piece comes its value, where there is one. */
export const valuedText = (text?: string, values?: string[]) =>
  (asText(text) ?? '').split('^').map((piece, index) => ({ piece, value: asList(values)[index] ?? '' }));

/** The same for tips, where a blank ends each piece. A text without "^" has no value, even if there are some. */
export const valuedTip = (text?: string, values?: string[]) =>
  valuedText(text, text?.includes('^') ? values : []).map(({ piece, value }) => ({
    piece: `${piece.trimEnd()} `,
    value,
  }));
