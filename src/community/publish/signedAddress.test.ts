/*
 * Compares a whole signed address, signature included, for a fixed moment.
 */
import { signedAddress } from './signedAddress';

test('signs as the object store does it', () => {
  // Signing starts 12 hours early, so 16:05:06 becomes 04:05:06. The 86400 seconds then end 12
  // hours after the given moment.
  const address = signedAddress('app/images/community/20270305/a1.jpg', 'image/jpeg', new Date('2027-03-05T16:05:06Z'));
  const { pathname, searchParams } = new URL(address);
  expect(pathname).toBe('/app/images/community/20270305/a1.jpg');
  // As the store's own library signs it.
  expect(Object.fromEntries(searchParams)).toEqual({
    'x-oss-credential': 'samplekey/20270305/sample-region/oss/aliyun_v4_request',
    'x-oss-date': '20270305T040506Z',
    'x-oss-expires': '86400',
    'x-oss-signature-version': 'OSS4-HMAC-SHA256',
    'x-oss-signature': 'ecd29c5745a292c8235ec31e40b6e96f8c3c99540dcda2b4bf0797e8d0eed023',
  });
});
