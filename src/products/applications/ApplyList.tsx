/*
 * Shows the sample requests of one status as a paged list, and loads that list anew once a row
 * reports a confirmed parcel.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PageQuery } from '@/app/requests/Pager';
import { LList } from '@/ui/lists/LList';
import { ProductRowPlaceholders } from '../card/ProductRowPlaceholders';
import { ProductApi } from '../ProductApi';
import type { ReceiveApply } from '../records';
import { ApplyListItem } from './ApplyListItem';

/** One tab of the sample requests. */
export class ApplyList extends Component<{ status: number }> {
  private list = createRef<LList<ReceiveApply>>();

  render() {
    return (
      <LList
        ref={this.list}
        api={this._load}
        placeholder={<ProductRowPlaceholders />}
        noType="no_apply"
        renderItem={this._renderApply}
        contentContainerStyle={styles.list}
      />
    );
  }

  /**
   * The status is put in last, so the tab's own value holds whatever the query brings.
   */
  _load = (query: PageQuery) => ProductApi.listSamples({ ...query, status: this.props.status });

  _renderApply = ({ item }: { item: ReceiveApply }) => <ApplyListItem item={item} onConfirmed={this._renew} />;

  /**
   * A confirmation may be answered after the tab has gone. The ref is null then, and nothing is
   * renewed.
   */
  _renew = () => this.list.current?.renew();
}

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
});
