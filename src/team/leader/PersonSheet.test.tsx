/*
 * Checks the texts of a `PersonSheet` and their order.
 */
import { render, screen } from '@testing-library/react-native';
import { PersonSheet } from './PersonSheet';

const person = (userName: string, tiktokUserName: string) => ({ userHead: '', userName, tiktokUserName });

test('somebody, and who takes their place', () => {
  render(<PersonSheet title="Master" person={person('Ani', 'ani.tok')} successor={person('Budi', '')} />);
  // Children may be an array, such as '@' and 'ani.tok', so they are joined. Budi's empty handle
  // must add no text.
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  expect(texts).toEqual(['Master', 'Ani', '@ani.tok', 'Budi']);
});
