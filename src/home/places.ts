import { StyleSheet } from 'react-native';
import { isAndroid, SCREEN_WIDTH, statusBarHeight } from '@/app/ScreenMetrics';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

const width = SCREEN_WIDTH - 32;
const entryWidth = (width - 9) / 2;

export const BANNER_HEIGHT = width / 4.28;

/** Where everything stands on the home page, so that its outline and the page itself agree. */
export const places = StyleSheet.create({
  /** Behind the top of the page. */
  sky: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SCREEN_WIDTH,
    height: (SCREEN_WIDTH * 68) / 75,
    ...gradient(`linear-gradient(#FFC3CF, ${Colors.main_background})`),
  },
  searchBar: {
    ...Styles.between,
    paddingTop: statusBarHeight + (isAndroid ? 10 : 20),
    paddingBottom: 10,
    paddingHorizontal: 16,
  },
  searchField: {
    flexShrink: 1,
    width: 200,
    height: 36,
    marginLeft: 12,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  header: { gap: 16, paddingTop: 6, paddingBottom: 10 },
  banner: { height: BANNER_HEIGHT, marginHorizontal: 16, borderRadius: 8 },
  follow: { height: width / 5.19, marginHorizontal: 16, borderRadius: 12 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 9, rowGap: 8, marginHorizontal: 16 },
  entry: { width: entryWidth, height: entryWidth / 1.39, borderRadius: 8 },
});
