import { Hono } from 'hono';
import { Control, type Rule } from './Control';

const upload = { path: '/upload', status: 500 } as const;
const requests = ['POST /upload', 'POST /upload', 'DELETE /upload', 'POST /other'];

test.each<[string, Rule, number[]]>([
  ['every request for its path', upload, [500, 500, 500, 200]],
  ['one method', { ...upload, method: 'DELETE' }, [200, 200, 500, 200]],
  ['the second request alone', { ...upload, nth: 2 }, [200, 500, 200, 200]],
  ['nothing, and says so', { ...upload, nth: 4 }, [200, 200, 200, 200]],
])('a rule meets %s', async (_, rule, statuses) => {
  const control = new Control();
  control.rules.push(rule);
  const server = new Hono().use(control.handle).all('*', (c) => c.text(''));
  for (const [index, request] of requests.entries()) {
    const [method, path = ''] = request.split(' ');
    expect((await server.request(path, { method })).status).toBe(statuses[index]);
  }
  expect(control.unusedRules).toEqual(statuses.includes(500) ? [] : [rule]);
});
