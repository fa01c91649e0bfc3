/*
 * Checks which categories are visible at first, for none up to three, and that a press on the
 * counter reveals the rest.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TagView } from './TagView';

/**
 * The counter's children are a "+" and a number, so they are joined to read as "+2".
 */
const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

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
