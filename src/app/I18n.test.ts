/*
 * Checks how a language is chosen from the device, kept in storage and used for texts. The tests
 * share one `I18n` and one storage, so each sets the language that it relies on.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { I18n, localeOf } from './I18n';

// The region outweighs the language: en-TH gives th, although the device speaks English.
test.each([
  ['en-US', 'en'],
  ['en-TH', 'th'],
  ['en-ID', 'id'],
  ['ms-MY', 'my'],
  ['zh-Hans-CN', 'id'],
])('a device in %s speaks %s', (deviceLocale, locale) => {
  expect(localeOf(deviceLocale)).toBe(locale);
});

test.each([
  ['th', 'ยกเลิก'],
  ['zh', '取消'],
  ['my', '取消'],
  ['fr', 'Batal'],
])('in "%s" the button says %s, also after a restart', async (locale, text) => {
  await I18n.changeLocale(locale);
  expect(I18n.t('cancel')).toBe(text);
  // Moves to another language first, so that the last check passes only if `restoreLocale` brings
  // the stored one back.
  I18n.locale = 'en';
  await I18n.restoreLocale();
  expect(I18n.t('cancel')).toBe(text);
});

test('a language that can not be stored is not spoken', async () => {
  await I18n.changeLocale('en');
  // Only the next write fails; later ones work as before.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await expect(I18n.changeLocale('th')).rejects.toThrow();
  expect(I18n.locale).toBe('en');
});

test('fills in names, in lists too', async () => {
  await I18n.changeLocale('en');
  const rule = I18n.t('myIncome.withdrawRule', { name: 'Rp', max: '100.000' });
  expect(rule).toHaveLength(4);
  expect(rule.join()).not.toMatch('%{');
  expect(rule.join()).toMatch('Rp');
});

test('never gives a group of texts', () => {
  // The cast gets a key past the type check that names a group; the key itself comes back.
  expect(I18n.t('home.square' as 'ok')).toBe('home.square');
});

test.each(['null', '{"lang', '""'])("where %s is stored, the language stays the device's", async (stored) => {
  I18n.locale = 'th';
  await AsyncStorage.setItem('language_setting', stored);
  await I18n.restoreLocale();
  expect(I18n.t('cancel')).toBe('ยกเลิก');
});
