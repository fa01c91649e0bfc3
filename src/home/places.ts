import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/phoneKind';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

/** Where everything stands on the home page, so that its outline and the page itself agree. */
export const places = StyleSheet.create({
  /** Behind the top of the page. */
  sky: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    aspectRatio: 75 / 68,
    ...gradient(`linear-gradient(#FFC3CF, ${Colors.main_background})`),
  },
  searchBar: {
    ...Styles.between,
    gap: 12,
    paddingBottom: 10,
    paddingHorizontal: 16,
  },
  searchField: {
    flexShrink: 1,
    width: 200,
    maxWidth: '100%',
    height: 36,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  header: { gap: 16, paddingTop: 6, paddingBottom: 10 },
  banner: { aspectRatio: 4.28, marginHorizontal: 16, borderRadius: 8 },
  follow: { aspectRatio: 5.19, marginHorizontal: 16, borderRadius: 12 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 9, rowGap: 8, marginHorizontal: 16 },
  entry: { flexGrow: 1, flexBasis: '40%', aspectRatio: 1.39, borderRadius: 8 },
});

/** The place of the search bar, which begins below the phone's status bar. */
export function useSearchBarPlace() {
  const { top } = useSafeAreaInsets();
  return [places.searchBar, { paddingTop: top + (isAndroid ? 10 : 20) }];
}
