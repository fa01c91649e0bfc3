/*
 * Flattens the four language tables to dotted keys and holds three of them against the Indonesian
 * one.
 */
import { enTranslations } from './en/enTranslations';
import { idTranslations } from './id/idTranslations';
import { thTranslations } from './th/thTranslations';
import { zhTranslations } from './zh/zhTranslations';

/** Every text by its dotted key; those of a list by their place in it. */
function textsIn(table: object, path = ''): Record<string, string> {
  // A list takes the same way as a section, as its entries are named '0', '1' and so on: one that
  // is shorter or longer shows up as a difference in the keys.
  const texts = Object.entries(table).map(([name, value]) =>
    typeof value === 'string' ? { [path + name]: value } : textsIn(value, `${path}${name}.`),
  );
  return Object.assign({}, ...texts);
}

const languages = {
  id: textsIn(idTranslations),
  th: textsIn(thTranslations),
  en: textsIn(enTranslations),
  zh: textsIn(zhTranslations),
};

/**
 * Sorted, since a language may need another word order: '{b} {a}' and '{a} {b}' both give
 * '{a},{b}'.
 */
const placeholders = (text = '') => (text.match(/%?\{\w+\}/g) ?? []).sort().join();

test.each(['th', 'en', 'zh'] as const)('"%s" has the keys and the placeholders of "id"', (language) => {
  const texts = languages[language];
  expect(Object.keys(texts).sort()).toEqual(Object.keys(languages.id).sort());
  const others = Object.entries(languages.id).filter(([key, text]) => placeholders(text) !== placeholders(texts[key]));
  expect(others.map(([key]) => key)).toEqual([]);
});
