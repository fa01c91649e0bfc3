import { Component, createRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { ProductApi } from '../ProductApi';
import type { RecommendGoods } from '../records';
import { CARD_HEIGHT, CARD_WIDTH, GoodsItem } from './GoodsItem';

/** From the middle of one card to that of the next. The neighbours, which are smaller, look in from both sides. */
const STEP = CARD_WIDTH * 0.9 + 8;

type State = { entries: RecommendGoods[]; current: number };

/** The recommended products side by side. The one in the middle plays its videos. */
export class PopularProductView extends Component<{ defaultIndex?: number }, State> {
  state: State = { entries: [], current: this.props.defaultIndex ?? 0 };
  private scrolled = new Animated.Value(this.state.current * STEP);
  private strip = createRef<{ scrollTo: (place: { x: number; animated: boolean }) => void }>();

  componentDidMount() {
    this._load();
  }

  render() {
    const { entries, current } = this.state;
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

  async _load() {
    const { list1 = [], list2 = [] } = await ProductApi.api_recommend_list().catch(() => ({}) as never);
    this.setState({ entries: [...list1, ...list2] });
  }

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

// A browser snaps by styles of its own.
const snapping = { scrollSnapType: 'x mandatory' } as object;
const snapped = { scrollSnapAlign: 'center' } as object;

const styles = StyleSheet.create({
  strip: { ...snapping, height: CARD_HEIGHT, marginTop: 16, marginBottom: 16 },
  cards: { paddingHorizontal: (SCREEN_WIDTH - STEP) / 2 },
  place: { ...snapped, alignItems: 'center', width: STEP },
});
