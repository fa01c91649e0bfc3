import { type ComponentProps, useEffectEvent, useLayoutEffect, useState } from 'react';
import { keepCurrent, type Showable } from '@/app/navigation/whenShown';
import { RefreshControl } from '@/platform/RefreshControl';

type Props = Omit<ComponentProps<typeof RefreshControl>, 'refreshing' | 'onRefresh'> & {
  /** Resolves when everything has been answered, or has failed. */
  onRefresh: () => Promise<unknown>;
  /** The page's navigation: it also loads whenever it comes into view, or the user has changed something meanwhile. */
  navigation?: Showable;
};

/** The `refreshControl` of a page that is no list. */
export function PullToRefresh({ onRefresh, navigation, ...props }: Props) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  const load = useEffectEvent(onRefresh); // each drawing may bring another function
  useLayoutEffect(() => navigation && keepCurrent(navigation, () => load()), [navigation]);
  return <RefreshControl {...props} refreshing={refreshing} onRefresh={refresh} />;
}
