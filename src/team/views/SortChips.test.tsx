/*
 * Presses a chip and checks the order that SortChips reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SortChips } from './SortChips';

// The direction turns in each case, even where the column changes too: from descending sales,
// "Bonus" comes out ascending.
test.each([
  [true, 'Sales', { column: 0, isDesc: false }],
  [true, 'Bonus', { column: 1, isDesc: false }],
  [false, 'Bonus', { column: 1, isDesc: true }],
])('a list that is sorted by sales, descending %s, is turned round by "%s"', (isDesc, column, expected) => {
  const onSort = jest.fn();
  render(<SortChips columns={['Sales', 'Bonus']} order={{ column: 0, isDesc }} onSort={onSort} />);
  fireEvent.press(screen.getByText(column));
  expect(onSort).toHaveBeenCalledWith(expected);
});
