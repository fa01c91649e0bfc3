/*
 * Lists the members under one leader, with chips above to sort them. A chip sets `order` in the
 * state; the render that follows gives the list a new `query`, and `_load` adds the order and the
 * leader to each page it asks for. The caller supplies both the request and the field that holds
 * the sales, and the two have to fit each other.
 */
import { Component, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import { PinnedList } from '@/ui/lists/PinnedList';
import { ofMembersMember, type SalesField } from '../contributions';
import { bonusOf } from '../member/contributionBonus';
import { FIRST_ORDER, type Order, sortedBy } from '../order';
import type { LowerUserInfo } from '../records';
import type { OfMember, Sorted } from '../TeamApi';
import { MemberPlaceholders } from '../views/MemberPlaceholders';
import { SortChips } from '../views/SortChips';
import { TeamMemberRow } from '../views/TeamMemberRow';
import { contributionCounts } from './contributionTexts';

type Props = {
  leaderId: number;
  /** What else there is to say of the leader. */
  header: ReactElement;
  /** What the members are sorted by, in the order of the server's numbers. */
  columns: readonly string[];
  load: (query: Sorted & OfMember) => Promise<CountedPage<LowerUserInfo>>;
  /**
   * Names the field that is filled in the rows `load` returns; with the other one, sales may show
   * as 0.
   */
  sales: SalesField;
  onRefresh?: () => void;
  /** Also on the pages that their rows open. */
  hideContact?: boolean;
};

/** The members of a member, and what each of them brings the user. */
export class MembersOfMember extends Component<Props, { order: Order }> {
  state = { order: FIRST_ORDER };

  render() {
    const { header, columns, onRefresh } = this.props;
    const { order } = this.state;
    // The order is passed as text because two equal orders may be different objects, while their
    // JSON compares as equal.
    return (
      <PinnedList
        header={header}
        pinned={
          <SortChips
            columns={columns}
            order={order}
            onSort={(order) => this.setState({ order })}
            style={styles.columns}
          />
        }
        query={JSON.stringify(order)}
        api={this._load}
        keyOf="userId"
        onRefresh={onRefresh}
        emptyKind="no_affiliate"
        placeholder={<MemberPlaceholders />}
        renderItem={this._renderMember}
      />
    );
  }

  /**
   * An arrow function, so it keeps `this` when the list calls it. It reads the order at the time
   * of the call.
   */
  _load = (query: PageQuery) => {
    const { load, leaderId } = this.props;
    return load({ ...query, ...sortedBy(this.state.order), lowerUserId: leaderId });
  };

  /**
   * The row itself never shows a contact; the `hideContact` of the props decides only whether the
   * opened page does. The bonus is taken as that of a member's member, the same level as the
   * figures in the row.
   */
  _renderMember = ({ item }: { item: LowerUserInfo }) => (
    <TeamMemberRow
      hideContact
      member={item}
      figures={contributionCounts(ofMembersMember(item, this.props.sales))}
      onPress={() =>
        NavigationService.navigate('MemberPage', {
          item,
          bonusData: bonusOf(item, 'membersMember'),
          showWhatsApp: !this.props.hideContact,
        })
      }
    />
  );
}

const styles = StyleSheet.create({
  columns: { paddingVertical: 4 },
});
