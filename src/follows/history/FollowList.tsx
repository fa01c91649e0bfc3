import { observer } from 'mobx-react';
import { Component, createRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Showable } from '@/app/navigation/whenShown';
import type { CountedTabs } from '@/app/requests/CountedTabs';
import type { PageQuery } from '@/app/requests/Pager';
import { PinnedList } from '@/ui/lists/PinnedList';
import { CreatorPlaceholders } from '../CreatorPlaceholders';
import type { Sorted } from '../FollowApi';
import type { FollowingRecord } from '../records';
import { FollowTabs } from './FollowTabs';

type Props = {
  navigation: Showable;
  header?: ReactElement;
  /** Of the two tabs. */
  names: string[];
  tabs: CountedTabs<Sorted, FollowingRecord>;
  renderFollow: (follow: FollowingRecord, tab: number) => ReactElement;
  onRefresh?: () => void;
};

type State = { tab: number; oldestFirst: boolean };

/** Follows in two tabs, which load again whenever the page comes into view. */
@observer
export class FollowList extends Component<Props, State> {
  state: State = { tab: 0, oldestFirst: false };
  private list = createRef<PinnedList<FollowingRecord>>();

  render() {
    const { names, tabs, renderFollow, ...list } = this.props;
    const { tab, oldestFirst } = this.state;
    return (
      <PinnedList
        ref={this.list}
        {...list}
        pinned={
          <FollowTabs
            names={tabs.withCounts(names, 0)}
            selected={tab}
            oldestFirst={oldestFirst}
            onChoose={this._choose}
            onSort={tabs.counts[tab] ? () => this.setState({ oldestFirst: !oldestFirst }) : undefined}
          />
        }
        query={`${tab} ${oldestFirst}`}
        api={this._load}
        placeholder={
          <View style={styles.placeholders}>
            <CreatorPlaceholders />
          </View>
        }
        renderItem={this._renderFollow}
      />
    );
  }

  _renderFollow = ({ item }: { item: FollowingRecord }) => this.props.renderFollow(item, this.state.tab);

  _load = (query: PageQuery) =>
    this.props.tabs.load(this.state.tab, { ...query, sort: this.state.oldestFirst ? 2 : 1 });

  _choose = (tab: number) => {
    if (tab === this.state.tab) this.list.current?.refresh();
    this.setState({ tab });
  };
}

const styles = StyleSheet.create({
  placeholders: { paddingTop: 8, paddingHorizontal: 12 },
});
