/*
 * Lists the members behind a tile in a sheet, page by page, for one `status`. Each page that comes
 * also updates the count behind the title.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageQuery } from '@/app/requests/Pager';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { IncomeApi } from '../IncomeApi';
import type { SeenMember } from '../records';
import type { Tile } from '../tiles';
import { MemberRow } from './MemberRow';

type Props = { tile: Tile; status: number };

/**
 * `open` is a place in the list, not the id of a member. As there is just one, opening a row
 * closes the one before.
 */
type State = {
  /** How many members have come so far. */
  count?: number;
  /** The row that shows all that its member sells. */
  open?: number;
};

/** The members behind a figure: the active, the stagnant or the inactive ones. */
export class MemberSheet extends Component<Props, State> {
  state: State = {};

  render() {
    const { title, text } = this.props.tile;
    const { count, open } = this.state;
    // The rows depend on `open`, which isn't part of the list's items; `extraData` lets the list
    // know that they have to be drawn again.
    return (
      <Sheet title={I18n.t(title) + (count === undefined ? '' : `(${count})`)} height={0.75}>
        <Text style={styles.explanation}>{I18n.t(text)}</Text>
        <PagedList
          api={this._load}
          pageSize={10}
          emptyKind="no_member"
          extraData={open}
          renderItem={this._renderMember}
          contentContainerStyle={styles.list}
        />
      </Sheet>
    );
  }

  _renderMember = ({ item, index }: { item: SeenMember; index: number }) => (
    <MemberRow member={item} isOpen={index === this.state.open} onOpen={() => this.setState({ open: index })} />
  );

  _load = async (query: PageQuery) => {
    const answer = await IncomeApi.listMembers({ ...query, status: this.props.status });
    // Counts the full pages before this one and the rows that it brought: page 3 with 4 members,
    // at 10 a page, gives 2 * 10 + 4 = 24. So the title counts up as the user scrolls. An answer
    // without a list adds nothing.
    this.setState({ count: (query.page - 1) * query.limit + (answer?.list?.length ?? 0) });
    return answer;
  };
}

const styles = StyleSheet.create({
  explanation: { ...Styles.size_12, paddingHorizontal: 16, paddingBottom: 12, color: Colors.gray_808080 },
  list: { paddingHorizontal: 16 },
});
