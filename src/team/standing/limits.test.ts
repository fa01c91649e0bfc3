/*
 * Checks which answers loadLimits accepts, with fetch replaced so that the real request code runs
 * up to the network.
 */
import { loadLimits } from './limits';

/**
 * The table is JSON within JSON: config is itself a text, parsed a second time.
 */
const load = (config: string) => {
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ code: 0, data: { config } })));
  return loadLimits();
};

test('a table of limits can be empty, but nothing else passes as one', async () => {
  expect(await load('[{"count":30}]')).toEqual([{ count: 30 }]);
  expect(await load('[]')).toEqual([]);
  await expect(load('null')).rejects.toThrow();
});
