/*
 * Renders the header for three teams and compares the texts on screen, covering rank, member limit
 * and the second count.
 */
import { render, screen } from '@testing-library/react-native';
import type { TeamUserInfo } from '@/income/records';
import { TollanHeaderView } from './TollanHeaderView';

const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

// Rank 0 reads "100+"; a limit of 100000 is dropped where 99999 still shows; leading Tollans hides
// even a limit of 20.
test.each([
  [{ rank: 0, maxLowerCount: 99_999 }, false, ['Team ranking: 100+', '12/99999']],
  [{ rank: 3, maxLowerCount: 100_000 }, false, ['Team ranking: 3', '12']],
  [{ rank: 3, maxLowerCount: 20 }, true, ['Team ranking: 3', '12', 'Wenlo: 40']],
])('the head of a team with %j', (record, leadsTollans, expected) => {
  const team = { lowerCount: 12, lowerLowerCount: 40, ...record } as TeamUserInfo;
  render(<TollanHeaderView user={{ tiktok: 'sinta' }} team={team} leadsTollans={leadsTollans} />);
  expect(texts()).toEqual(expect.arrayContaining(expected));
});
