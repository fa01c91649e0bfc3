import { Component, type ComponentProps, createRef, type ReactElement } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { PagedList } from './PagedList';
import { ScrollOffset } from './ScrollOffset';

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'renderScrollComponent' | 'placeholder'> & {
  header?: ReactElement;
  placeholder: ReactElement;
  /** Tabs, orders or filters. They scroll with the header, and then stay at the top. */
  pinned: ReactElement;
  /** How far below the top they stay, where a bar lies over the list. */
  pinnedAt?: number;
  /** For a page on which more moves with the list. */
  scrolled?: ScrollOffset;
};

type State = { height: number; headerHeight?: number; pinnedHeight: number };

/** A list with a row that is always at hand. */
export class PinnedList<Item> extends Component<Props<Item>, State> {
  state: State = { height: 0, pinnedHeight: 0 };
  private list = createRef<PagedList<Item>>();
  private scrolled = this.props.scrolled ?? new ScrollOffset();

  refresh = () => this.list.current?.refresh();

  renew = () => this.list.current?.renew();

  render() {
    const { header, pinned, pinnedAt = 0, scrolled, placeholder, ...list } = this.props;
    const { height, headerHeight, pinnedHeight } = this.state;
    return (
      <View style={styles.page} onLayout={this._measure('height')}>
        <PagedList
          ref={this.list}
          {...list}
          // Exactly as high as the list, so that another query's rows begin right below the pinned row.
          placeholder={
            <View style={height > 0 && [styles.placeholder, { height: height - pinnedHeight - pinnedAt }]}>
              {placeholder}
            </View>
          }
          header={
            <View style={{ paddingBottom: pinnedHeight }}>
              <View onLayout={this._measure('headerHeight')}>{header}</View>
            </View>
          }
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <Animated.View
          style={[styles.pinned, headerHeight === undefined && styles.hidden, { transform: [this._place()] }]}
          onLayout={this._measure('pinnedHeight')}
        >
          {pinned}
        </Animated.View>
      </View>
    );
  }

  _place() {
    const { pinnedAt = 0 } = this.props;
    const { headerHeight = 0 } = this.state;
    const inputRange = [0, Math.max(0, headerHeight - pinnedAt)];
    const outputRange = [headerHeight, Math.min(headerHeight, pinnedAt)];
    return { translateY: this.scrolled.value.interpolate({ inputRange, outputRange, extrapolateRight: 'clamp' }) };
  }

  _measure =
    (part: keyof State) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      this.setState({ [part]: nativeEvent.layout.height } as Pick<State, typeof part>);
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  placeholder: { overflow: 'hidden' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
  hidden: { opacity: 0 },
});
