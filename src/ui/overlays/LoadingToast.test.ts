import { LoadingToast } from './LoadingToast';

/** Begins a request, and gives what answers it. */
function begin() {
  let answer = () => {};
  const done = LoadingToast.during(
    new Promise<void>((resolve) => {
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

test('a request whose page was left neither shows nor ends the spinner of the next', async () => {
  const answerOld = begin();
  LoadingToast.hide();
  expect(LoadingToast.isShown).toBe(false);
  const answerNew = begin();
  await answerOld();
  expect(LoadingToast.isShown).toBe(true);
  await answerNew();
});
