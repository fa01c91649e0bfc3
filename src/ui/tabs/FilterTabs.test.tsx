/*
 * Presses tabs in a row whose owner stores every choice, so that each press starts from the
 * outcome of the one before. Checks which direction a press asks for under different settings, and
 * what a screen reader is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { type ChosenTab, FilterTabs } from './FilterTabs';

jest.useFakeTimers();

/**
 * Each id is also the place in this list, which the lookup by id below relies on.
 */
const tabs = [
  { id: 0, name: 'All', showIcon: true },
  { id: 1, name: 'Price', showSort: true },
  { id: 2, name: 'Sales', showSort: true },
  { id: 3, name: 'Newest' },
  { id: 4, name: 'Hottest', turns: true },
];

type RowProps = Partial<ComponentProps<typeof FilterTabs>>;

/** A row whose owner takes each choice. */
function Row({ onChoose, ...row }: RowProps) {
  const [chosen, choose] = useState<ChosenTab>({ id: 0, ascending: false });
  const take = (tab: ChosenTab) => {
    choose(tab);
    onChoose?.(tab);
  };
  return <FilterTabs tabs={tabs} chosen={chosen} onChoose={take} {...row} />;
}

/** The presses, each with the order that it asks for. */
test.each<[string, RowProps, string]>([
  ['begins each tab descending', {}, 'Price↓ Price↑ Price↓ Price↑ Sales↓ Newest↓ Newest↓ Hottest↓ Hottest↑ Sales↓'],
  ['keeps the order', { keepsOrder: true }, 'Price↓ Price↑ Sales↑ Hottest↑ Hottest↓ Price↓ Price↑ All↓ Price↓'],
  ['shares the width, and begins ascending', { spread: true }, 'Price↑ Price↓ Price↑ All↑ Price↓'],
])('%s', (_, row, presses) => {
  const asked: string[] = [];
  const onChoose = ({ id, ascending }: ChosenTab) => asked.push(`${tabs[id]?.name}${ascending ? '↑' : '↓'}`);
  render(<Row onChoose={onChoose} {...row} />);
  // The expected text is also the script: each word without its arrow is the tab to press. With
  // `keepsOrder`, All has no direction and asks for descending, so the Price after it goes down
  // although the last Price went up.
  for (const press of presses.split(' ')) {
    fireEvent.press(screen.getByText(press.slice(0, -1)));
    jest.advanceTimersByTime(1000); // a quick second press on other tabs wouldn't count
  }
  expect(asked.join(' ')).toBe(presses);
});

test('whoever does not see the arrows hears which way the list is sorted', () => {
  render(<Row />);
  for (const name of ['Price, descending', 'Price, ascending', 'Hottest, descending', 'Newest']) {
    fireEvent.press(screen.getByText(name.split(',')[0] as string));
    // Newest has no direction, so its name is heard alone.
    expect(screen.getByRole('tab', { selected: true, name })).toBeTruthy();
    jest.advanceTimersByTime(1000);
  }
});
