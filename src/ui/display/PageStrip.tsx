import { Component, createRef, type ReactNode } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props = Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'> & {
  children: ReactNode[];
  /** The pages lie one below the other. */
  vertical?: boolean;
  firstPage?: number;
  /** Hears which page has come to rest. Those that `turnTo` passes on its way don't count. */
  onTurn: (page: number) => void;
};

/** Pages that are swiped one at a time, each as large as the strip's place. */
export class PageStrip extends Component<Props> {
  private view = createRef<ScrollView>();
  /** The one that is shown, or on its way. */
  private page = this.props.firstPage ?? 0;
  private isTurning = false;
  /** How far it is from one page to the next. */
  private step = 0;

  render() {
    const { children, vertical, onScrollBeginDrag, onScrollEndDrag } = this.props;
    const length = `${children.length * 100}%` as const;
    return (
      <ScrollView
        ref={this.view}
        horizontal={!vertical}
        {...paging(vertical)}
        contentContainerStyle={vertical ? { height: length } : { width: length }}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={this._measure}
        onScroll={this._move}
        onTouchStart={this._takeOver}
        onScrollBeginDrag={onScrollBeginDrag}
        onScrollEndDrag={onScrollEndDrag}
      >
        {children.map((page, index) => (
          <View key={index} style={styles.page}>
            {page}
          </View>
        ))}
      </ScrollView>
    );
  }

  turnTo(page: number, animated = true) {
    const place = page * this.step;
    this.page = page;
    this.isTurning = animated;
    this.view.current?.scrollTo({ ...(this.props.vertical ? { y: place } : { x: place }), animated });
  }

  /** The same page stays when the strip gets another size. */
  _measure = (width: number, height: number) => {
    const { children, vertical } = this.props;
    this.step = (vertical ? height : width) / children.length;
    if (this.step > 0) this.turnTo(this.page, false);
  };

  _move = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { vertical, onTurn } = this.props;
    const position = vertical ? contentOffset.y / layoutMeasurement.height : contentOffset.x / layoutMeasurement.width;
    const page = Math.round(position);
    const isAtRest = Math.abs(position - page) < 0.01; // browsers don't tell when a swipe ends
    if (!isAtRest || (this.isTurning && page !== this.page)) return;
    this.isTurning = false;
    this.page = page;
    onTurn(page);
  };

  _takeOver = () => {
    this.isTurning = false;
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, ...{ scrollSnapAlign: 'start' } },
});

/** In a browser `pagingEnabled` would wrap the pages, which would have no size then. */
const paging = (vertical = false) =>
  Platform.OS === 'web'
    ? { style: { scrollSnapType: `${vertical ? 'y' : 'x'} mandatory` } as ViewStyle }
    : { pagingEnabled: true };
