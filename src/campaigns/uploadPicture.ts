import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { exchange } from '@/app/http/exchange';
import { RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import { asRecord, asText } from '@/app/tools/untrusted';
import { picturePart } from '@/platform/picturePart';

/** Puts a local picture into the server's store, and gives its public address. Without one it has failed. */
export async function uploadPicture(uri: string) {
  const body = new FormData();
  body.append('file', await picturePart(uri, `${Date.now()}.jpg`));
  // No content type: the request's own names the boundary between the parts.
  const request = { method: 'POST', headers: { token: UserModel.token }, body };
  const { code, msg, data } = await exchange(`${ApiEnvironment.getCurrentHostUrl()}/api/oss/upload`, request);
  const url = asText(asRecord(data as { url?: unknown })?.url);
  if (code !== 0 || !url) throw new RequestFailure(code, msg, data);
  return url;
}
