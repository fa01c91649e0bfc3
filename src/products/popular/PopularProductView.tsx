import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { Remembered } from '@/app/requests/Remembered';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { ProductApi } from '../ProductApi';
import type { RecommendGoods } from '../records';
import { GoodsItem } from './GoodsItem';

/** How wide the card in the middle is, in widths of the page. */
const CARD = 2 / 3;

/** The recommended products side by side. The one in the middle plays its videos. */
@observer
export class PopularProductView extends Component<{ defaultIndex?: number }> {
  /** `width` is that of the page, once it is known. */
  state = { current: Math.max(0, Math.round(this.props.defaultIndex ?? 0)), width: 0, height: 0, isInView: true };
  private products = new Remembered('everybody', 'popular_products', loadProducts);
  private scrolled = new Animated.Value(0);
  private strip = createRef<{ scrollTo: (place: { x: number; animated: boolean }) => void }>();

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    const { data: entries, missing } = this.products;
    if (missing || entries?.length === 0) return null;
    return (
      <View style={styles.frame} onLayout={this._measure}>
        {entries && this.state.width > 0 ? this._renderCards(entries) : <View style={styles.placeholder} />}
      </View>
    );
  }

  _renderCards(entries: RecommendGoods[]) {
    const { current, width, isInView } = this.state;
    return (
      <Animated.ScrollView
        ref={this.strip as never}
        horizontal
        snapToInterval={this.step}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={this._move}
        onContentSizeChange={this._showCurrent}
        style={snapping}
        contentContainerStyle={{ paddingHorizontal: (width - this.step) / 2 }}
      >
        {entries.map((entry, index) => (
          <Animated.View
            key={entry.goods.id}
            style={[styles.place, { width: this.step, transform: [{ scale: this._scaleOf(index) }] }]}
          >
            <View style={{ flex: 1, width: width * CARD }}>
              <GoodsItem data={entry} playing={isInView && index === current} />
            </View>
          </Animated.View>
        ))}
      </Animated.ScrollView>
    );
  }

  /** From the middle of one card to that of the next. The neighbours, which are smaller, look in from both sides. */
  get step() {
    return this.state.width * CARD * 0.9 + 8;
  }

  _measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    this.setState({ width, height });
  };

  /** Hears how far the page is scrolled: nothing plays on above its upper edge. */
  onPageScroll = (offset: number) => {
    const isInView = offset < this.state.height;
    if (isInView !== this.state.isInView) this.setState({ isInView });
  };

  /** Never rejects: without an answer the old ones stay. */
  onRefresh = () => this.products.load().catch(() => undefined);

  _showCurrent = () => this.strip.current?.scrollTo({ x: this.state.current * this.step, animated: false });

  _scaleOf(index: number) {
    const inputRange = [index - 1, index, index + 1].map((place) => place * this.step);
    return this.scrolled.interpolate({ inputRange, outputRange: [0.8, 1, 0.8], extrapolate: 'clamp' });
  }

  private _move = Animated.event([{ nativeEvent: { contentOffset: { x: this.scrolled } } }], {
    useNativeDriver,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const current = Math.round(nativeEvent.contentOffset.x / this.step);
      if (current !== this.state.current) this.setState({ current });
    },
  });
}

async function loadProducts(): Promise<RecommendGoods[]> {
  const { list1 = [], list2 = [] } = await ProductApi.listPicks();
  return [...list1, ...list2].filter(({ goods }) => goods?.id);
}

// A browser snaps by styles of its own.
const snapping = { scrollSnapType: 'x mandatory' } as object;
const snapped = { scrollSnapAlign: 'center' } as object;

const styles = StyleSheet.create({
  frame: { aspectRatio: 0.56 / CARD, marginVertical: 16 },
  placeholder: { flex: 1, alignSelf: 'center', width: `${100 * CARD}%`, borderRadius: 10, backgroundColor: '#1F1F1F' },
  place: { ...snapped, alignItems: 'center' },
});
