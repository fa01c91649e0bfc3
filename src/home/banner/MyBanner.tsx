/*
 * Shows a carousel of pictures that lead to links. `Remembered` holds the banners, and
 * `loadBanners` fills it when the component mounts and at each refresh. Rendering depends on what
 * it holds: an empty box, nothing at all, or the carousel. A press either loads again before it
 * opens the link or uses the banners at hand.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Banner, CommonApi } from '@/app/CommonApi';
import { I18n } from '@/app/I18n';
import { openLink } from '@/app/navigation/openLink';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { Remembered } from '@/app/requests/Remembered';
import { UIButton } from '@/ui/buttons/UIButton';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Picture } from '@/ui/display/Picture';
import { Toast } from '@/ui/overlays/Toast';

type Props = {
  /**
   * The name under which the banners are remembered is built from this once, when the component is
   * made. Another site therefore needs a new instance, for example through another `key`.
   */
  siteId: number;
  /** The page's navigation. */
  navigation: Page;
  style?: StyleProp<ViewStyle>;
};

const HOME = 1;

/** The server's banners for one place in the application, turning by themselves. */
@observer
export class MyBanner extends Component<Props> {
  private banners = new Remembered('everybody', `banners_${this.props.siteId}`, () => loadBanners(this.props.siteId));

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    const { style } = this.props;
    const { data: banners, missing } = this.banners;
    // Without banners to show the whole place is given up, margins included. While it is still
    // open whether there are any, `banners` is undefined and the next line applies.
    if (missing || banners?.length === 0) return null;
    if (!banners) return <View style={[styles.banner, style]} />; // keeps the place, so that nothing jumps
    return (
      <Carousel
        items={banners}
        style={[styles.banner, style]}
        turnEvery={2000}
        renderItem={({ imgUrl }, index) => (
          <UIButton
            accessibilityLabel={`${I18n.t('spoken.activity')} ${index + 1}`}
            style={styles.page}
            onPress={() => this._press(index)}
          >
            <Picture url={imgUrl} style={styles.page} />
          </UIButton>
        )}
        renderOver={(page) => <PageDots count={banners.length} page={page} />}
      />
    );
  }

  /** Asks for the banners again. Never rejects: without an answer the old ones stay. */
  onRefresh = () => this.banners.load().catch(() => undefined);

  /** On the home page a press follows what the server shows at this place by now. */
  _press(index: number) {
    // `index` counts in the list on display, but on the home page the link is taken from the list
    // just loaded. If the server has swapped the second banner meanwhile, a press on the second
    // opens the new one's link.
    const { siteId, navigation } = this.props;
    const open = (banners?: Banner[]) => {
      if (banners) openLink(banners[index]?.linkUrl);
      else Toast.info(I18n.t('component.loadFailed'));
    };
    if (siteId === HOME) askFirst(navigation, this.banners.load(), open);
    else open(this.banners.data);
  }
}

async function loadBanners(siteId: number): Promise<Banner[]> {
  const { list } = await CommonApi.listBanners({ siteId });
  // Cut here and not in `render`, so that pictures, dots and presses count in the same list: of
  // eight banners the home page knows six.
  return siteId === HOME ? list.slice(0, 6) : list;
}

/**
 * On a screen 375 wide the margins leave 343, so the banner is 110 high. The empty box has the
 * same style and thus the same size.
 */
const styles = StyleSheet.create({
  banner: {
    aspectRatio: 343 / 110,
    marginHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#F1F1F3',
  },
  page: { flex: 1 },
});
