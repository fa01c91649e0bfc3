import { asList } from '@/app/navigation/params';

/** What a text of pieces between "^" says: after each piece comes its value, where there is one. */
export const valuedText = (text?: string, values?: string[]) =>
  (text ?? '').split('^').map((piece, index) => ({ piece, value: asList(values)[index] ?? '' }));
