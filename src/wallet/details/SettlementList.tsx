import { Component, type ReactElement } from 'react';
import type { PageQuery } from '@/app/requests/Pager';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import type { SettlementPage } from '../records';

type Props<Row, Sums> = {
  api: (query: PageQuery) => Promise<SettlementPage<Row, Sums>>;
  /** Shows the sums above the rows. They come with the first of these. */
  renderHead: (sums?: Sums) => ReactElement;
  renderItem: (row: { item: Row }) => ReactElement;
  /** Names the columns. */
  caption?: ReactElement;
};

/** Two members can share a name and an amount, and nothing comes or goes any more. */
const itself = (row: unknown) => row;

/** What a settlement consists of. */
export class SettlementList<Row, Sums> extends Component<Props<Row, Sums>, { sums?: Sums }> {
  state: { sums?: Sums } = {};

  render() {
    const { renderHead, renderItem, caption } = this.props;
    return (
      <PagedList
        api={this._load}
        keyOf={itself}
        header={renderHead(this.state.sums)}
        placeholder={<RowPlaceholders />}
        renderItem={renderItem}
        caption={caption}
      />
    );
  }

  _load = async (query: PageQuery) => {
    const settlement = await this.props.api(query);
    if (query.page === 1) this.setState({ sums: settlement });
    return settlement.page;
  };
}
