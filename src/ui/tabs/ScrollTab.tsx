/*
 * Keeps one chosen index for a strip of tabs and the pages under it. A press and a swipe both end
 * in `_select`, which changes the state; `componentDidUpdate` then tells the tab that is left, the
 * tab that is entered and the owner, in this order. Pages reach their own `TabFocus` through
 * `CurrentTab`.
 */
import { Component, type ComponentProps, createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageStrip } from '@/ui/display/PageStrip';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { CurrentTab, TabFocus } from './TabFocus';

type Props = Pick<ComponentProps<typeof TabStrip>, 'pictures' | 'plain'> & {
  titles: readonly string[];
  /** A page is drawn when its tab is first chosen. An `PagedList` on it loads again each time. */
  renderPage: (index: number) => ReactNode;
  defaultIndex?: number;
  onTabChanged?: (index: number) => void;
  /** The page's own tabs, in place of a `TabStrip`. */
  renderTabs?: (selected: number, onPress: (index: number) => void) => ReactNode;
};

type State = { selected: number; visited: Set<number> };

/** Tabs over their pages, which can be swiped too. */
export class ScrollTab extends Component<Props, State> {
  private pager = createRef<PageStrip>();
  /**
   * Made once, by place: an index belongs to the same `TabFocus` as long as the component lives.
   */
  private tabs = this.props.titles.map(() => new TabFocus());

  constructor(props: Props) {
    super(props);
    // An index with no title falls back to the first tab: 5 among three titles gives 0.
    const selected = props.titles[props.defaultIndex ?? 0] ? (props.defaultIndex ?? 0) : 0;
    this.state = { selected, visited: new Set([selected]) };
  }

  componentDidMount() {
    // Children mount first, so a listener added in a child's `componentDidMount` hears this.
    this.tabs[this.state.selected]?.tell('focus');
  }

  componentDidUpdate(_: Props, before: State) {
    const { selected } = this.state;
    // Other changes of state or props come here too and mustn't be reported.
    if (before.selected === selected) return;
    this.tabs[before.selected]?.tell('blur');
    this.tabs[selected]?.tell('focus');
    this.props.onTabChanged?.(selected);
  }

  render() {
    const { titles, renderPage, pictures, plain, renderTabs } = this.props;
    const { selected, visited } = this.state;
    return (
      <View style={styles.column}>
        {renderTabs?.(selected, this._press) ?? (
          <TabStrip tabs={titles} selected={selected} onPress={this._press} pictures={pictures} plain={plain} />
        )}
        <PageStrip ref={this.pager} firstPage={selected} onTurn={this._select}>
          {titles.map((_, index) => (
            <View key={index} style={styles.page} collapsable={false} aria-hidden={index !== selected}>
              <CurrentTab.Provider value={this.tabs[index]}>
                {visited.has(index) && renderPage(index)}
              </CurrentTab.Provider>
            </View>
          ))}
        </PageStrip>
      </View>
    );
  }

  _select = (selected: number) =>
    this.setState(({ visited }) => ({ selected, visited: new Set(visited).add(selected) }));

  _press = (index: number) => {
    if (index === this.state.selected) return;
    // Chosen before the pager moves: should it report the same page on arrival, nothing is left to
    // tell.
    this._select(index);
    this.pager.current?.turnTo(index);
  };
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  page: { flex: 1 },
});
