import type { Country } from '@/app/AppModel';
import type { Choice } from '@/ui/forms/ChoiceList';

/** Where Vantaro can be used. */
export const countries: Choice<Country>[] = [
  { key: 'TH', name: 'ภาษาไทย' },
  { key: 'ID', name: 'Indonesia' },
];

const ownLanguage: Record<Country, Choice<string>> = {
  ID: { key: 'id', name: 'Bahasa Indonesia' },
  TH: { key: 'th', name: 'ภาษาไทย' },
  MY: { key: 'my', name: '中文(简体)' },
};

/** A country's own language, and English. */
export const languagesOf = (country: Country): [Choice<string>, Choice<string>] => [
  ownLanguage[country],
  { key: 'en', name: 'English' },
];

/** How the settings call the language that is shown. */
export const languageNames: Record<string, string> = {
  id: 'Indonesia',
  th: 'ภาษาไทย',
  en: 'English',
  zh: '中文(简体)',
  my: '中文(简体)',
};
