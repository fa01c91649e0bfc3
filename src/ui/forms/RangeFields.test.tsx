/*
 * Checks what a range field shows while someone types and which number counts once the field is
 * left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppModel } from '@/app/AppModel';
import { RangeFields } from './RangeFields';
import type { Range } from './ranges';

/**
 * Holds the range as a page would. It reports on each render, so the last call carries the current
 * range.
 */
function Filter({ onChange }: { onChange: (range: Range) => void }) {
  const [range, setRange] = useState<Range>({});
  onChange(range);
  return <RangeFields limit={100} range={range} onChange={setRange} />;
}

test.each([
  ['TH', '10.5', '10.5', '10'],
  ['TH', '250', '100', '100'],
  ['TH', '7x', '7', '7'],
  ['ID', '10.5', '10.5', '10'],
] as const)('in %s, typing "%s" shows "%s", and %s counts', (country, keys, shown, counts) => {
  AppModel.setCountry(country);
  const changed = jest.fn();
  render(<Filter onChange={changed} />);
  const field = screen.getByLabelText('Lowest');
  // Types one key at a time after what the field shows by then, so a refused "x" is gone before
  // the next key.
  for (const key of keys) fireEvent.changeText(field, field.props.value + key);
  expect(field.props.value).toBe(shown);
  // Leaving the field settles the number: "10.5" stays visible while typing but becomes 10.
  fireEvent(field, 'blur');
  expect(field.props.value).toBe(counts);
  expect(changed).toHaveBeenLastCalledWith({ min: Number(counts) });
});
