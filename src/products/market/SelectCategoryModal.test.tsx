/*
 * Drives the category sheet through its visible texts, with a small made-up tree in place of the
 * server. The helpers open and press wait inside act until the answers have arrived, so each test
 * can look at the result at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ProductApi } from '../ProductApi';
import { SelectCategoryModal } from './SelectCategoryModal';

/**
 * Names by parent id, 0 being the top. An id is made from the parent's and the position: Food is 0
 * * 100 + 1 + 1 = 2, and Tea below it is 2 * 100 + 0 + 1 = 201.
 */
const tree: Record<number, string[]> = { 0: ['Beauty', 'Food'], 1: ['Lips'], 2: ['Tea'] };

let fails = false;
const onChange = jest.fn();

beforeEach(() => {
  fails = false;
  onChange.mockClear();
  ProductApi.listSubcategories = async ({ parentId = 0 }) => {
    // Read at each call, so a test can make loading fail and then let it work again.
    if (fails) throw new Error('offline');
    return (tree[parentId] ?? []).map((name, index) => ({ id: parentId * 100 + index + 1, name }));
  };
});

/** Both wait for the server's answers. */
const open = (props = {}) => {
  render(<SelectCategoryModal categoryList={[]} onChange={onChange} {...props} />);
  return act(async () => {});
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

test('gives the whole path', async () => {
  await open();
  await press('Food');
  await press('Tea');
  await press('Okay');
  expect(onChange).toHaveBeenCalledWith([
    { id: 2, name: 'Food' },
    { id: 201, name: 'Tea' },
  ]);
});

test('finds names and ticks for a path that has only ids, be they texts', async () => {
  await open({ categoryList: [{ id: 1 }, { id: '101' }] });
  await press('Lips');
  expect(screen.getByRole('radio', { name: 'Lips' })).toBeChecked();
  await press('Okay');
  expect(onChange).toHaveBeenCalledWith([
    { id: 1, name: 'Beauty' },
    { id: 101, name: 'Lips' },
  ]);
});

test('says when categories cannot be had, and tries again', async () => {
  fails = true;
  await open({ unNeedAll: true });
  // With unNeedAll and nothing picked, Okay must not give an answer.
  await press('Okay');
  expect(onChange).not.toHaveBeenCalled();
  fails = false;
  await press('Try again');
  expect(screen.getByText('Beauty')).toBeTruthy();
});
