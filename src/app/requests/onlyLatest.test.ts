/*
 * Checks that overlapping calls share the outcome of the newest, and that a call made after an
 * answer gets its own. Each request leaves its two handles in a list, so a test can settle them in
 * whatever order it needs.
 */
import { onlyLatest } from './onlyLatest';

type Answer = { resolve: (text: string) => void; reject: (failure: Error) => void };

let answers: Answer[];
let ends: string[];
let ask: () => void;
const settled = () => new Promise(setImmediate);

beforeEach(() => {
  answers = [];
  ends = [];
  const request = onlyLatest(() => new Promise<string>((resolve, reject) => answers.push({ resolve, reject })));
  ask = () => {
    // Answers and failure messages go into one list, so the same comparison serves both kinds of
    // end.
    request().then(
      (answer) => ends.push(answer),
      ({ message }) => ends.push(message),
    );
  };
});

test.each<[string, (answer?: Answer) => void]>([
  ['new', (answer) => answer?.resolve('new')],
  ['offline', (answer) => answer?.reject(new Error('offline'))],
])('all calls end with the newest, "%s", though the first is never answered', async (end, settle) => {
  for (let call = 0; call < 3; call++) ask();
  answers[1]?.resolve('old');
  await settled();
  // The second call was answered, but a third is still open.
  expect(ends).toEqual([]);
  settle(answers[2]);
  await settled();
  expect(ends).toEqual([end, end, end]);
});

test('a later call has an answer of its own', async () => {
  ask();
  answers[0]?.resolve('first');
  await settled();
  ask();
  answers[1]?.resolve('second');
  await settled();
  expect(ends).toEqual(['first', 'second']);
});
