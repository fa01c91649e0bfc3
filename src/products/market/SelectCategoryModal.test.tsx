import { act, fireEvent, render } from '@testing-library/react-native';
import { ProductApi } from '../ProductApi';
import { SelectCategoryModal } from './SelectCategoryModal';

const tree: Record<number, string[]> = { 0: ['Beauty', 'Food'], 1: ['Lips'], 2: ['Tea'] };

let fails = false;
const onChange = jest.fn();

beforeEach(() => {
  fails = false;
  onChange.mockClear();
  ProductApi.api_goods_sub_type_list = async ({ parentId = 0 }) => {
    if (fails) throw new Error('offline');
    return (tree[parentId] ?? []).map((name, index) => ({ id: parentId * 100 + index + 1, name }));
  };
});

// The last answers may still be on their way.
afterEach(() => act(async () => {}));

const open = (props = {}) => render(<SelectCategoryModal categoryList={[]} onChange={onChange} {...props} />);

test('gives the whole path', async () => {
  const sheet = open();
  fireEvent.press(await sheet.findByText('Food'));
  fireEvent.press(await sheet.findByText('Tea'));
  fireEvent.press(sheet.getByText('Okay'));
  expect(onChange).toHaveBeenCalledWith([
    { id: 2, name: 'Food' },
    { id: 201, name: 'Tea' },
  ]);
});

test('finds the names of a path that has only ids', async () => {
  const sheet = open({ categoryList: [{ id: 1 }, { id: 101 }] });
  await sheet.findByText('Lips');
  fireEvent.press(sheet.getByText('Okay'));
  expect(onChange).toHaveBeenCalledWith([
    { id: 1, name: 'Beauty' },
    { id: 101, name: 'Lips' },
  ]);
});

test('says when categories cannot be had, and tries again', async () => {
  fails = true;
  const sheet = open({ unNeedAll: true });
  const tryAgain = await sheet.findByText('Try again');
  fireEvent.press(sheet.getByText('Okay'));
  expect(onChange).not.toHaveBeenCalled();
  fails = false;
  fireEvent.press(tryAgain);
  expect(await sheet.findByText('Beauty')).toBeTruthy();
});
