import { type ComponentProps, useState } from 'react';
import { RefreshControl } from '@/platform/RefreshControl';

type Props = Omit<ComponentProps<typeof RefreshControl>, 'refreshing' | 'onRefresh'> & {
  /** Resolves when everything has been answered, or has failed. */
  onRefresh: () => Promise<unknown>;
};

/** The `refreshControl` of a page that is no list. */
export function PullToRefresh({ onRefresh, ...props }: Props) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  return <RefreshControl {...props} refreshing={refreshing} onRefresh={refresh} />;
}
