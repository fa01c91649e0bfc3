import assert from 'node:assert/strict';
import { createHash, verify } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Hono } from 'hono';

/** Loads the update that lies in a folder, with the checks that phones make, and gives its script. */
export async function loadUpdate(folder, { url, certificate, channel, version, platform }) {
  const server = updateServer(folder);
  const headers = { 'expo-channel-name': channel, 'expo-runtime-version': version, 'expo-platform': platform };
  const answer = await (await server.request(url, { headers })).text();
  const [, head, manifest] = answer.match(/^--update\r\n(.+?)\r\n\r\n(.+)\r\n--update--\r\n$/s);
  const [, signature] = head.match(/^expo-signature: sig="(.+)", keyid="main"$/m);
  assert(verify('sha256', Buffer.from(manifest), certificate, Buffer.from(signature, 'base64')), 'a wrong signature');

  const load = async ({ url, hash }) => {
    const file = Buffer.from(await (await server.request(url)).arrayBuffer());
    assert.equal(createHash('sha256').update(file).digest('base64url'), hash, `${url} is damaged`);
    return file.toString('latin1');
  };
  const { runtimeVersion, launchAsset, assets } = JSON.parse(manifest);
  assert.equal(runtimeVersion, version);
  const script = await load(launchAsset);
  for (const picture of assets) {
    await load(picture);
    assert(script.includes(picture.key), `the script asks for ${picture.url} by another name`);
  }
  return script;
}

/** Does what `docs/set-up.md` asks of the server for updates. */
function updateServer(folder) {
  const answerHeaders = {
    'content-type': 'multipart/mixed; boundary=update',
    'expo-protocol-version': '1',
    'cache-control': 'no-store',
  };
  return new Hono()
    .get('/manifest', (c) => {
      const names = ['expo-channel-name', 'expo-runtime-version', 'expo-platform'].map((name) => c.req.header(name));
      return c.body(readFileSync(path.join(folder, ...names)), 200, answerHeaders);
    })
    .get('*', (c) => c.body(readFileSync(path.join(folder, c.req.path))));
}
