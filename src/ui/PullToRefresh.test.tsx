/*
 * Plays a page whose loading changes its own state, to see that only coming back into view loads
 * again.
 */
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { PullToRefresh } from './PullToRefresh';

test('a page that loads once drawn again asks no second time, and shows what it asks for by now', () => {
  const asked: number[] = [];
  const listeners: Record<string, () => void> = {};
  // Made once, outside `Page`: the effect in `PullToRefresh` depends on this object, and a new one
  // at each drawing would subscribe anew.
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => {};
    },
  };
  const Page = () => {
    const [period, setPeriod] = useState(0);
    const load = async () => {
      asked.push(period);
      setPeriod(period + 1);
    };
    return <PullToRefresh navigation={navigation} onRefresh={load} />;
  };
  render(<Page />);
  expect(asked).toEqual([0]);
  act(() => {
    listeners.blur?.();
    listeners.focus?.();
  });
  // The 1 proves that the latest `load` ran, not the one from the first drawing.
  expect(asked).toEqual([0, 1]);
});
