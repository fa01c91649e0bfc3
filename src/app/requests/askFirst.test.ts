/*
 * Checks when the step after a request is still taken. A press starts askFirst with a promise that
 * the test settles by hand, an act of the user comes in between, and the calls of one shared mock,
 * cleared before each test, show whether the step was taken and with what.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { leavePage } from '@/app/navigation/leavePage';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Modal } from '@/ui/overlays/Modal';
import { Toast } from '@/ui/overlays/Toast';
import { askFirst } from './askFirst';

jest.useFakeTimers();

const takeStep = jest.fn();

beforeEach(() => takeStep.mockClear());

/** Presses a button, and gives how the server answers. */
function press() {
  let resolve = (_answer: string) => {};
  const request = new Promise<string>((give) => {
    resolve = give;
  });
  const asking = askFirst({ isFocused: () => true }, request, takeStep);
  // Gives back the promise of askFirst, so that awaiting an answer also waits until the step is
  // taken or dropped.
  return (answer: string) => {
    resolve(answer);
    return asking;
  };
}

test.each<[string, () => void, number]>([
  ['waits', () => {}, 1],
  ['reads a message meanwhile', () => Toast.info('Copied'), 1],
  ['goes to another page, and comes back', leavePage, 0],
  ['opens a sheet', () => Modal.show({} as never), 0],
  ['does something else that takes time', () => LoadingToast.during(Promise.resolve()), 0],
])('for a user who %s', async (_, act, steps) => {
  const answer = press();
  act();
  await answer('yes');
  expect(takeStep).toHaveBeenCalledTimes(steps);
});

test('of two presses the last one counts, whichever is answered first', async () => {
  const [first, second] = [press(), press()];
  await second('second');
  await first('first');
  // The second argument is the failure, which is undefined where there is an answer.
  expect(takeStep.mock.calls).toEqual([['second', undefined]]);
});

test('a page is told why there is no answer, if it is still in sight', async () => {
  const refusal = new RequestFailure(812, 'No');
  for (const isInSight of [true, false])
    await askFirst({ isFocused: () => isInSight }, Promise.reject(refusal), takeStep);
  // Two rounds leave one call: the page out of sight gets none.
  expect(takeStep.mock.calls).toEqual([[undefined, refusal]]);
});
