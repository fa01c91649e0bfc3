import dayjs from 'dayjs';
import { AppState } from 'react-native';

/**
 * Acts when the user returns to the application on another day, and gives a function that ends it: a phone can sleep
 * for a night on a page that says "Today".
 */
export function onNewDay(action: () => void) {
  let day = dayjs();
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || dayjs().isSame(day, 'day')) return;
    day = dayjs();
    action();
  });
  return () => listener.remove();
}
