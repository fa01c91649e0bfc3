import { useSafeAreaInsets } from 'react-native-safe-area-context';

const HEADER = 44;
const TAB_BAR = 50;

/** The sizes of a page's header, which reaches under the phone's status bar. */
export const useHeaderSize = () => headerSize(useSafeAreaInsets());

/** The same for a class, whose context is the `SafeAreaInsetsContext`. */
export const headerSize = ({ top }: { top: number }) => ({ height: top + HEADER, paddingTop: top });

/** The sizes of the bar at the foot of the main pages, which reaches under the phone's own bar. */
export function useTabBarSize() {
  const { bottom } = useSafeAreaInsets();
  return { height: TAB_BAR + bottom, paddingBottom: bottom };
}

/** The free space under the last element of a page or sheet, so that the phone's own bar doesn't cover it. */
export const useFootSpace = () => useSafeAreaInsets().bottom + 14;
