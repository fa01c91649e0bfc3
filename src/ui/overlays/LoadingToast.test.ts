/*
 * Checks that requests which overlap share one spinner, and that a request begun before the page
 * was left or covered has no more say in it.
 */
import { leavePage } from '@/app/navigation/leavePage';
import { LoadingToast } from './LoadingToast';
import { PageOverlay } from './PageOverlay';

/** Begins a request, and gives what answers it. */
function begin() {
  let answer = () => {};
  const done = LoadingToast.during(
    new Promise<void>((resolve) => {
      // A promise runs this callback at once, so `answer` is the resolver before `begin` returns.
      answer = resolve;
    }),
  );
  return () => {
    answer();
    return done;
  };
}

test('the spinner stands until the last of several requests has ended', async () => {
  const [answerFirst, answerSecond] = [begin(), begin()];
  await answerFirst();
  expect(LoadingToast.isShown).toBe(true);
  await answerSecond();
  expect(LoadingToast.isShown).toBe(false);
});

test.each([
  ['page was left', leavePage],
  ['page is covered by a sheet', () => PageOverlay.show({} as never)],
])('a request whose %s neither shows nor ends the spinner of the next', async (_, change) => {
  const answerOld = begin();
  change();
  expect(LoadingToast.isShown).toBe(false);
  const answerNew = begin();
  // The old request ends while the new one is still at work, so its end must not take the spinner
  // away.
  await answerOld();
  expect(LoadingToast.isShown).toBe(true);
  await answerNew();
});
