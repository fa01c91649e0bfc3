import { Component, createRef } from 'react';
import { Animated, Dimensions, type ScrollView, StyleSheet } from 'react-native';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  data: string[];
  /** Hears which card the user has brought to the middle, counted from 1. */
  onPageChange?: (position: number) => void;
};

/** The card that it begins with. Where there are fewer, it stays at its start. */
const FIRST = 5;

/** Tries out a carousel without end: copies of the last and the first card lie beyond the ends. */
export class SwiperLoop extends Component<Props> {
  private cards = [...this.props.data.slice(-1), ...this.props.data, ...this.props.data.slice(0, 1)];
  private strip = createRef<ScrollView>();
  private scrolled = new Animated.Value(0);
  private settling?: ReturnType<typeof setTimeout>;
  private position = FIRST;
  private screenWidth = Dimensions.get('window').width;
  private card = (this.screenWidth * 2) / 3;
  private slot = this.card + 20;

  /** How far the strip is scrolled when a card is in the middle. */
  private offsetOf = (position: number) => position * this.slot - (this.screenWidth - this.slot) / 2;

  componentDidMount() {
    this.scrolled.addListener(({ value }) => this._settle(value));
    if (this.cards[FIRST]) this._goTo(FIRST, true);
    else console.debug(`Only ${this.cards.length} cards with the copies`);
  }

  componentWillUnmount() {
    clearTimeout(this.settling);
    this.scrolled.removeAllListeners();
  }

  render() {
    return (
      <Animated.ScrollView
        ref={this.strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        decelerationRate="fast"
        disableIntervalMomentum
        snapToOffsets={this.cards.map((_, position) => this.offsetOf(position))}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: this.scrolled } } }], {
          useNativeDriver: false,
        })}
        style={styles.strip}
      >
        {this.cards.map((card, position) => this._renderCard(card, position))}
      </Animated.ScrollView>
    );
  }

  _renderCard(card: string, position: number) {
    const inputRange = [position - 1, position, position + 1].map(this.offsetOf);
    const scale = this.scrolled.interpolate({ inputRange, outputRange: [0.9, 1.1, 0.9], extrapolate: 'clamp' });
    const backgroundColor = position % 2 ? 'orange' : 'green';
    return (
      <Animated.View
        key={position}
        style={[styles.card, { width: this.card, backgroundColor, transform: [{ scale }] }]}
      >
        <Text style={styles.text}>{`数据:${card} index:${position}`}</Text>
      </Animated.View>
    );
  }

  /** Once the strip is at rest, a copy gives way to the true card. */
  _settle(x: number) {
    clearTimeout(this.settling);
    this.settling = setTimeout(() => {
      const shown = Math.round((x - this.offsetOf(0)) / this.slot);
      const count = this.props.data.length;
      const position = shown === 0 ? count : shown === count + 1 ? 1 : shown;
      this._goTo(position, position === shown);
      if (position === this.position) return;
      this.position = position;
      this.props.onPageChange?.(position);
    }, 200);
  }

  _goTo = (position: number, animated = false) =>
    this.strip.current?.scrollTo({ x: this.offsetOf(position), animated });
}

const styles = StyleSheet.create({
  strip: { backgroundColor: 'black' },
  card: { ...Styles.center, aspectRatio: 0.56, marginHorizontal: 10 },
  text: { fontSize: 16, color: 'blue' },
});
