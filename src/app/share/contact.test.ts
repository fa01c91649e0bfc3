/*
 * Checks which address is opened for a typed number and for customer service. The country set in
 * `AppModel` decides the app and the calling code, and the mocked `openAddress` keeps the address
 * for the tests to read.
 */
import { AppModel, type Country } from '@/app/AppModel';
import { openAddress } from '@/platform/openAddress';
import { gotoService, openWhatsApp } from './contact';

jest.mock('@/platform/openAddress');

// The code under test calls `.catch` on the result, so the mock must return a promise.
beforeEach(() => jest.mocked(openAddress).mockResolvedValue());

// Only digits survive, so "&text=hello" can't add a parameter to the address. '0123456789' loses
// its zero and gets 60 in front.
test.each<[Country, string, string]>([
  ['ID', '0812-3456-7890', '6281234567890'],
  ['ID', '+62 812 3456 7890', '6281234567890'],
  ['ID', '81234567890&text=hello', '6281234567890'],
  ['TH', '661234567', '66661234567'], // a Thai number may begin like the calling code
  ['TH', '66812345678', '66812345678'],
  ['MY', '0123456789', '60123456789'],
])('in %s, %s is the WhatsApp number %s', (country, typed, number) => {
  AppModel.setCountry(country);
  openWhatsApp(typed);
  expect(openAddress).toHaveBeenLastCalledWith(`whatsapp://send?phone=${number}`);
});

test('customer service is on LINE in Thailand, whatever WhatsApp number there is', () => {
  AppModel.setCountry('TH');
  AppModel.setWhatsApp('812345678');
  AppModel.setLineID('@vantaro');
  gotoService();
  expect(openAddress).toHaveBeenLastCalledWith(expect.stringMatching(/\/R\/oaMessage\/@vantaro$/));
});
