/*
 * Settles three overlapping calls in a chosen order and compares what each caller ends with. All
 * three are made before the first event, and an event such as "lose 3" settles the call of that
 * number.
 */
import { inOrder } from './inOrder';

test.each([
  ['an old answer comes after no newer one', ['answer 2', 'answer 1', 'answer 3'], ['2', '2', '3']],
  ['nobody waits for an answer that a newer one has overtaken', ['answer 3'], ['3', '3', '3']],
  ['a failure is none where a later call is answered', ['lose 1', 'lose 2', 'answer 3'], ['3', '3', '3']],
  [
    'the newest known answer counts though later ones are lost',
    ['lose 3', 'answer 1', 'lose 2'],
    ['1', 'lost', 'lost'],
  ],
])('%s', async (_, events, expected) => {
  const calls: { answer: (text: string) => void; lose: (reason: string) => void }[] = [];
  const ask = inOrder(() => new Promise<string>((answer, lose) => calls.push({ answer, lose })));
  const ends = [1, 2, 3].map(() => ask().catch((reason) => reason));
  for (const event of events) {
    const [end, number] = event.split(' ') as ['answer' | 'lose', string];
    calls[Number(number) - 1]?.[end](end === 'answer' ? number : 'lost');
    // Lets the handlers of this event run before the next one, so that their order counts.
    await new Promise(setImmediate);
  }
  expect(await Promise.all(ends)).toEqual(expected);
});
