/*
 * Draws a list beneath a header, with a strip of tabs laid over both. The strip isn't part of what
 * scrolls: the list's header leaves a gap for it, and the list's scroll offset moves the strip
 * along with that gap. The chosen tab is kept in the state, where each query picks it up, and
 * another choice starts the list again.
 */
import { Component, type ComponentProps, createRef, type ReactElement } from 'react';
import { ActivityIndicator, Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import { Colors } from '@/ui/Colors';
import { TabStrip } from '@/ui/display/TabStrip';
import { LList } from './LList';
import { ScrollOffset } from './ScrollOffset';

type Props<Item> = Omit<ComponentProps<typeof LList<Item>>, 'api' | 'header' | 'renderScrollComponent'> & {
  /** Stands above the tabs, and is scrolled away. */
  header: ReactElement;
  tabs: readonly string[];
  defaultTab?: number;
  api: (query: PageQuery, tab: number) => Promise<PageResult<Item>>;
};

type State = { tab: number; headerHeight: number };

/** A list whose tabs say what it shows. They scroll with it, and then stay at the top. */
export class TabbedList<Item> extends Component<Props<Item>, State> {
  /**
   * `defaultTab` counts only at the start; a later change of it doesn't move the selection.
   */
  state: State = { tab: this.props.defaultTab ?? 0, headerHeight: 0 };
  private list = createRef<LList<Item>>();
  private scrolled = new ScrollOffset();

  render() {
    // The caller's `api` stays in `list`, but a later prop replaces it with `_load`. A caller's
    // placeholder, in turn, replaces the spinner.
    const { header, tabs, defaultTab, ...list } = this.props;
    const { tab, headerHeight } = this.state;
    // With a header 200 high, the strip lies at 200 at first, at 150 after scrolling 50, and at 0
    // from 200 on. Only the right end is clamped, so pulling the list down by 30 takes the strip
    // to 230, still below the header.
    const translateY = this.scrolled.value.interpolate({
      inputRange: [0, headerHeight],
      outputRange: [headerHeight, 0],
      extrapolateRight: 'clamp',
    });
    return (
      <View style={styles.page}>
        <LList
          ref={this.list}
          placeholder={<ActivityIndicator color={Colors.gray_999} style={styles.spinner} />}
          {...list}
          api={this._load}
          header={
            <View style={styles.header}>
              <View onLayout={this._measure}>{header}</View>
            </View>
          }
          renderScrollComponent={this.scrolled.renderScroll}
        />
        <Animated.View style={[styles.tabs, { transform: [{ translateY }] }]}>
          <TabStrip tabs={tabs} selected={tab} onPress={this._choose} />
        </Animated.View>
      </View>
    );
  }

  _load = (query: PageQuery) => this.props.api(query, this.state.tab);

  _measure = ({ nativeEvent }: LayoutChangeEvent) => this.setState({ headerHeight: nativeEvent.layout.height });

  _choose = (tab: number) => {
    // The restart waits until the new tab is in the state, because `_load` reads it there; sooner,
    // it could ask for the old tab's rows.
    if (tab !== this.state.tab) this.setState({ tab }, () => this.list.current?.restart());
  };
}

/**
 * Both the gap below the header and the strip's own height, which must agree or the strip covers
 * rows or leaves a space.
 */
const TABS_HEIGHT = 40;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  header: { paddingBottom: TABS_HEIGHT },
  spinner: { padding: 24 },
  tabs: { position: 'absolute', top: 0, left: 0, right: 0, height: TABS_HEIGHT, backgroundColor: Colors.white },
});
