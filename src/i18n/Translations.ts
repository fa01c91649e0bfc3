import type { idTranslations } from './id/idTranslations';

/** What every language's table holds: the keys of the Indonesian one. */
export type Translations = typeof idTranslations;

/** A dotted path to a text: 'loading', 'component.copySuccess'. */
export type TextKey = KeyOf<Translations>;

type KeyOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string | string[] ? Key : `${Key}.${KeyOf<Table[Key]>}`;
}[keyof Table & string];
