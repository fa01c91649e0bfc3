import type { idTranslations } from './id/idTranslations';

/** What every language's table holds: the keys of the Indonesian one. */
export type Translations = typeof idTranslations;

/** A dotted path to a text: 'loading', 'component.copySuccess'. */
export type TextKey = PathTo<string, Translations>;

/** A dotted path to a list of texts: 'myIncome.withdrawRule'. */
export type ListKey = PathTo<string[], Translations>;

type PathTo<Value, Table> = {
  [Key in keyof Table & string]: Table[Key] extends Value
    ? Key
    : Table[Key] extends string | string[]
      ? never
      : `${Key}.${PathTo<Value, Table[Key]>}`;
}[keyof Table & string];
