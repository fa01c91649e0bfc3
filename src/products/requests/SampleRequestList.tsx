/*
 * Lists the sample requests of one status page by page, adding that status to each page's query.
 */
import { StyleSheet } from 'react-native';
import { PagedList } from '@/ui/lists/PagedList';
import { ProductRowPlaceholders } from '../card/ProductRowPlaceholders';
import { ProductApi } from '../ProductApi';
import type { ReceiveApply } from '../records';
import { SampleRequestRow } from './SampleRequestRow';

/** One tab of the sample requests. */
export const SampleRequestList = ({ status }: { status: number }) => (
  <PagedList
    api={(query) => ProductApi.listSamples({ ...query, status })}
    placeholder={<ProductRowPlaceholders />}
    emptyKind="no_apply"
    renderItem={renderApply}
    contentContainerStyle={styles.list}
  />
);

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderApply = ({ item }: { item: ReceiveApply }) => <SampleRequestRow item={item} />;

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
});
