import dayjs from 'dayjs';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/**
 * Acts at midnight, or when the user returns to the application on another day, and gives a function that ends it: a
 * phone can sleep for a night on a page that says "Today".
 */
export function onNewDay(action: () => void) {
  let day = dayjs();
  const look = () => {
    if (dayjs().isSame(day, 'day')) return;
    day = dayjs();
    action();
  };
  const clock = setInterval(look, MINUTE);
  const listener = AppState.addEventListener('change', (state) => state === 'active' && look());
  return () => {
    clearInterval(clock);
    listener.remove();
  };
}
