import { Component } from 'react';
import { StyleSheet } from 'react-native';
import type { PageQuery } from '@/app/requests/Pager';
import { PagedList } from '@/ui/lists/PagedList';
import { ProductRowPlaceholders } from '../card/ProductRowPlaceholders';
import { ProductApi } from '../ProductApi';
import type { ReceiveApply } from '../records';
import { SampleRequestRow } from './SampleRequestRow';

/** One tab of the sample requests. */
export class SampleRequestList extends Component<{ status: number }> {
  render() {
    return (
      <PagedList
        api={this._load}
        placeholder={<ProductRowPlaceholders />}
        emptyKind="no_apply"
        renderItem={renderApply}
        contentContainerStyle={styles.list}
      />
    );
  }

  _load = (query: PageQuery) => ProductApi.listSamples({ ...query, status: this.props.status });
}

const renderApply = ({ item }: { item: ReceiveApply }) => <SampleRequestRow item={item} />;

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
});
