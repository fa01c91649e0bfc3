import { Remembered } from './Remembered';

type Answer = { resolve: (names: string[]) => void; reject: () => void };

let answers: Answer[];
const open = () =>
  new Remembered<string[]>('names', () => new Promise((resolve, reject) => answers.push({ resolve, reject })));
const settled = () => new Promise(setImmediate);

beforeEach(() => {
  answers = [];
});

test('shows the last answer of an earlier run until the next one comes', async () => {
  const first = open();
  first.load();
  answers[0]?.resolve(['Sinta']);
  await settled();

  const second = open();
  const loading = second.load();
  await settled();
  expect(second.data).toEqual(['Sinta']);

  answers[1]?.resolve(['Budi']);
  await loading;
  expect(second.data).toEqual(['Budi']);
});

test.each([
  ['keeps what it shows', 'names', { data: ['Budi'], missing: false }],
  ['says when there is nothing to wait for', 'others', { data: undefined, missing: true }],
])('after a failure it %s', async (_, name, expected) => {
  const names = new Remembered<string[]>(name, () => Promise.reject(new Error('offline')));
  await settled();
  await expect(names.load()).rejects.toThrow('offline');
  expect(names).toMatchObject(expected);
});
