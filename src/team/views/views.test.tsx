/*
 * Checks three small views by the texts they draw and the calls they make, each through a table of
 * cases.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TeamUserInfo } from '@/income/records';
import { TagView } from '@/ui/display/TagView';
import { GmvSortView } from './GmvSortView';
import { TollanHeaderView } from './TollanHeaderView';

/**
 * Joins the children of each text, since JSX hands over a mix of words and values as an array.
 * With nothing drawn the result is an empty list, not an error.
 */
const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

// Two tags still show in full; from three on, the rest is counted: 3 - 1 gives "+2".
test.each([
  [undefined, []],
  [['Food'], ['Food']],
  [
    ['Food', 'Toys'],
    ['Food', 'Toys'],
  ],
  [
    ['Food', 'Toys', 'Pets'],
    ['Food', '+2'],
  ],
])('of the categories %j one sees %j', (tags, expected) => {
  render(<TagView tags={tags} />);
  expect(texts()).toEqual(expected);
});

test('the other categories show when they are asked for', () => {
  render(<TagView tags={['Food', 'Toys', 'Pets']} />);
  fireEvent.press(screen.getByText('+2'));
  expect(texts()).toEqual(['Food', 'Toys', 'Pets']);
});

// The direction turns round with each press, even one on another column: descending by Sales
// becomes ascending by Bonus.
test.each([
  [true, 'Sales', { column: 0, isDesc: false }],
  [true, 'Bonus', { column: 1, isDesc: false }],
  [false, 'Bonus', { column: 1, isDesc: true }],
])('a list that is sorted by sales, descending %s, is turned round by "%s"', (isDesc, column, expected) => {
  const onSort = jest.fn();
  render(<GmvSortView columns={['Sales', 'Bonus']} order={{ column: 0, isDesc }} onSort={onSort} />);
  fireEvent.press(screen.getByText(column));
  expect(onSort).toHaveBeenCalledWith(expected);
});

// Rank 0 reads as "100+". The limit shows at 99,999 but not at 100,000, nor in the case where
// Tollans are led. Other texts may stand beside the expected ones.
test.each([
  [{ rank: 0, maxLowerCount: 99_999 }, false, ['Team ranking: 100+', '12/99999']],
  [{ rank: 3, maxLowerCount: 100_000 }, false, ['Team ranking: 3', '12']],
  [{ rank: 3, maxLowerCount: 20 }, true, ['Team ranking: 3', '12', 'Wenlo: 40']],
])('the head of a team with %j', (record, leadsTollans, expected) => {
  const team = { lowerCount: 12, lowerLowerCount: 40, ...record } as TeamUserInfo;
  render(<TollanHeaderView user={{ tiktok: 'sinta' }} team={team} leadsTollans={leadsTollans} />);
  expect(texts()).toEqual(expect.arrayContaining(expected));
});
