import { signedAddress } from './signedAddress';

test('signs as the object store does it', () => {
  const address = signedAddress('app/images/community/20270305/a1.jpg', 'image/jpeg', new Date('2027-03-05T04:05:06Z'));
  const { pathname, searchParams } = new URL(address);
  expect(pathname).toBe('/app/images/community/20270305/a1.jpg');
  // As the store's own library signs it.
  expect(Object.fromEntries(searchParams)).toEqual({
    'x-oss-credential': 'samplekey/20270305/sample-region/oss/aliyun_v4_request',
    'x-oss-date': '20270305T040506Z',
    'x-oss-expires': '300',
    'x-oss-signature-version': 'OSS4-HMAC-SHA256',
    'x-oss-signature': '137b0b8a8211751062ca4e31ade50758fec5551e873c8750a92f38199268ba60',
  });
});
