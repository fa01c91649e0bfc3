/*
 * Checks how LinkForm merges what was typed with the works it is given. The tests go through the
 * same calls as the screens: build a form for a number of wanted links, type with add or change,
 * then call take with newer works and look at what is left to send.
 */
import { CheckStatus } from '../records';
import { LinkForm } from './LinkForm';

const { running, passed, failed } = CheckStatus;
/**
 * Only the fields that the form reads; a work is running unless a test says otherwise.
 */
const work = (id: number, video: string, status = running) => ({ id, video, status });

test('there is an input for each link that is still wanted', () => {
  const works = [work(1, 'a', passed), work(2, 'b', failed)];
  // 3 wanted less 2 works leaves 1 input, although one of the works has failed. With 4 works the
  // difference is -1, which counts as 0.
  expect(new LinkForm(works, 3).added).toEqual(['']);
  expect(new LinkForm([...works, work(3, 'c'), work(4, 'd')], 3).added).toEqual([]);
});

test('blanks are no link, and what was typed goes out as it was typed', () => {
  const form = new LinkForm([], 3);
  form.add(0, '  ');
  // The form starts with three empty inputs, so index 2 is the last of them. Trimming decides
  // whether an input counts, but the text keeps its spaces.
  form.add(2, ' c ');
  expect(form.newLinks).toEqual([' c ']);
});

test('a link can be changed or emptied until it is accepted', () => {
  const form = new LinkForm([work(1, 'a'), work(2, 'b', failed), work(3, 'c')], 3);
  form.change(work(1, 'a'), '');
  // change reads nothing but the id, so it doesn't matter that this work is running here and
  // failed in the form.
  form.change(work(2, 'b'), 'better');
  form.change(work(3, 'c'), 'd');
  // Typing the old link again leaves an entry in the form, but it equals the work's video and so
  // is no change.
  form.change(work(3, 'c'), 'c');
  expect(form.changedWorks.map(form.linkOf)).toEqual(['', 'better']);

  // Work 1 is accepted now, so the emptied text typed for it no longer counts and its own video
  // shows again.
  form.take([work(1, 'a', passed), work(2, 'b', failed), work(3, 'c', 3)]);
  expect(form.works.map(form.linkOf)).toEqual(['a', 'better', 'c']);
  expect(form.changedWorks).toHaveLength(1);
});

test('a rejected link can be typed again: it has not arrived before it counts anew', () => {
  const form = new LinkForm([work(1, 'a', failed)], 3);
  form.add(0, 'a');
  // The only work with this link has failed, so the typed one keeps waiting. The second take
  // brings a running work with the same link, and that one counts as its arrival.
  form.take([work(1, 'a', failed)]);
  expect(form.newLinks).toEqual(['a']);
  form.take([work(1, 'a', failed), work(2, 'a')]);
  expect(form.newLinks).toEqual([]);
});

test('of the links that were sent, those that have arrived are not sent again, and no other is lost', () => {
  const form = new LinkForm([work(1, 'a')], 4);
  form.add(1, 'b');
  form.add(2, 'c');
  form.change(work(1, 'a'), 'better');
  // 'b' has arrived and leaves the inputs. 'c' still waits, so 4 wanted less 2 works less 1
  // waiting gives one empty input after it. 'better' is now the work's own video and so no longer
  // a change.
  form.take([work(1, 'better'), work(2, 'b')]);
  expect(form.added).toEqual(['c', '']);
  expect(form.changedWorks).toEqual([]);

  // All 4 places are taken, so no empty input is added, but 'c' stays because typed text is never
  // dropped for lack of room.
  form.take([work(1, 'a'), work(2, 'b'), work(3, 'x'), work(4, 'y')]); // from another phone
  expect(form.added).toEqual(['c']);
});
