import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { Remembered } from '@/app/requests/Remembered';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { ProductApi } from '../ProductApi';
import type { RecommendGoods } from '../records';
import { CARD_HEIGHT, CARD_WIDTH, GoodsItem } from './GoodsItem';

/** From the middle of one card to that of the next. The neighbours, which are smaller, look in from both sides. */
const STEP = CARD_WIDTH * 0.9 + 8;

/** The recommended products side by side. The one in the middle plays its videos. */
@observer
export class PopularProductView extends Component<{ defaultIndex?: number }> {
  state = { current: Math.max(0, Math.round(this.props.defaultIndex ?? 0)) };
  private products = new Remembered('everybody', 'popular_products', loadProducts);
  private scrolled = new Animated.Value(this.state.current * STEP);
  private strip = createRef<{ scrollTo: (place: { x: number; animated: boolean }) => void }>();

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    const { current } = this.state;
    const { data: entries, missing } = this.products;
    if (missing || entries?.length === 0) return null;
    if (!entries) return <View style={styles.placeholder} />;
    return (
      <Animated.ScrollView
        ref={this.strip as never}
        horizontal
        snapToInterval={STEP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={this._move}
        onContentSizeChange={this._showFirst}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {entries.map((entry, index) => (
          <Animated.View key={entry.goods.id} style={[styles.place, { transform: [{ scale: this._scaleOf(index) }] }]}>
            <GoodsItem data={entry} playing={index === current} />
          </Animated.View>
        ))}
      </Animated.ScrollView>
    );
  }

  /** Never rejects: without an answer the old ones stay. */
  onRefresh = () => this.products.load().catch(() => undefined);

  _showFirst = () => this.strip.current?.scrollTo({ x: this.state.current * STEP, animated: false });

  _scaleOf(index: number) {
    const inputRange = [index - 1, index, index + 1].map((place) => place * STEP);
    return this.scrolled.interpolate({ inputRange, outputRange: [0.8, 1, 0.8], extrapolate: 'clamp' });
  }

  private _move = Animated.event([{ nativeEvent: { contentOffset: { x: this.scrolled } } }], {
    useNativeDriver,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const current = Math.round(nativeEvent.contentOffset.x / STEP);
      if (current !== this.state.current) this.setState({ current });
    },
  });
}

async function loadProducts(): Promise<RecommendGoods[]> {
  const { list1, list2 } = await ProductApi.api_recommend_list();
  return [...(list1 ?? []), ...(list2 ?? [])];
}

// A browser snaps by styles of its own.
const snapping = { scrollSnapType: 'x mandatory' } as object;
const snapped = { scrollSnapAlign: 'center' } as object;

const styles = StyleSheet.create({
  strip: { ...snapping, height: CARD_HEIGHT, marginVertical: 16 },
  placeholder: {
    alignSelf: 'center',
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    marginVertical: 16,
    borderRadius: 10,
    backgroundColor: '#1F1F1F',
  },
  cards: { paddingHorizontal: (SCREEN_WIDTH - STEP) / 2 },
  place: { ...snapped, alignItems: 'center', width: STEP },
});
