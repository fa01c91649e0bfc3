import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Banner, CommonApi } from '@/app/CommonApi';
import { openLink } from '@/app/navigation/openLink';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { UIButton } from '@/ui/buttons/UIButton';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Picture } from '@/ui/display/Picture';

type Props = {
  siteId: number;
  /** The page's navigation. */
  navigation: { isFocused(): boolean };
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type State = { banners?: Banner[] };

const HOME = 1;

/** The server's banners for one place in the application, turning by themselves. */
export class MyBanner extends Component<Props, State> {
  state: State = {};

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    const { height = ((SCREEN_WIDTH - 32) * 110) / 343, style } = this.props;
    const { banners } = this.state;
    if (!banners) return <View style={[styles.picture, { height }, style]} />; // keeps the place, so that nothing jumps
    if (banners.length === 0) return null;
    return (
      <View style={style}>
        <Carousel
          items={banners}
          height={height}
          turnEvery={2000}
          renderItem={({ imgUrl }, index) => (
            <UIButton onPress={() => this._press(index)}>
              <Picture url={imgUrl} style={[styles.picture, { height }]} />
            </UIButton>
          )}
          renderOver={(page) => <PageDots count={banners.length} page={page} />}
        />
      </View>
    );
  }

  /** Asks for the banners again. Rejects never: without an answer the old ones stay. */
  onRefresh = async () => {
    const { siteId } = this.props;
    const { list } = await CommonApi.api_home_banner({ siteId }).catch(() => ({ list: undefined }));
    const banners = siteId === HOME ? list?.slice(0, 6) : list;
    this.setState((before) => ({ banners: banners ?? before.banners ?? [] }));
    return banners;
  };

  /** On the home page a press follows what the server shows at this place by now. */
  _press = oneAtATime(async (index: number) => {
    const { siteId, navigation } = this.props;
    const banners = siteId === HOME ? await this.onRefresh() : this.state.banners;
    if (navigation.isFocused()) openLink(banners?.[index]?.linkUrl);
  });
}

const styles = StyleSheet.create({
  picture: { marginHorizontal: 16, borderRadius: 8, backgroundColor: '#F1F1F3' },
});
