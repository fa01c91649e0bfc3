/*
 * Fills the storage, runs `startApp`, and compares the first page and what `AppModel` then knows.
 * The second test lets every read fail instead.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { findFirstPage, startApp } from './startApp';

// A row holds its title, the stored texts, the expected page and the expected state. With COUNTRY
// '5' the pattern of two capitals fails and 'en' has no country, so 'ID' remains; guide 'false' is
// still a text, so the page is 'tab'.
test.each([
  ['the first day', {}, 'GuidePage', { country: 'ID', reviewing: true }],
  ['a Thai phone', { language_setting: '"th"' }, 'GuidePage', { country: 'TH' }],
  [
    'a later start',
    { guide: '1', COUNTRY: 'TH', 'global.reviewing': 'false' },
    'tab',
    { country: 'TH', reviewing: false },
  ],
  ['values of another kind', { guide: 'false', COUNTRY: '5', language_setting: '"en"' }, 'tab', { country: 'ID' }],
  ['damaged values', { guide: '1', user_info: '{"userId', 'global.reviewing': '?' }, 'tab', { reviewing: true }],
])('%s', async (_, stored, firstPage, known) => {
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  await startApp();
  expect(await findFirstPage()).toBe(firstPage);
  // Only the fields that a row names are compared, so it may leave out `reviewing`.
  expect(AppModel).toMatchObject(known);
});

test('starts even when nothing can be read', async () => {
  jest.spyOn(I18n, 'restoreLocale').mockRejectedValue(new Error('no texts'));
  jest.spyOn(UserModel, 'loadUser').mockRejectedValue(new Error('no keychain'));
  // `startApp` awaits `getText` without a catch, so this passes only if a failed read comes back
  // as null.
  jest.mocked(AsyncStorage.getItem).mockRejectedValue(new Error('no store'));
  await startApp();
  expect(await findFirstPage()).toBe('GuidePage');
});
