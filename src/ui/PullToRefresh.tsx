import { type ComponentProps, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { AppEventBus, type Events } from '@/app/events/AppEventBus';
import { type Showable, whenShown } from '@/app/navigation/whenShown';
import { RefreshControl } from '@/platform/RefreshControl';

type Props = Omit<ComponentProps<typeof RefreshControl>, 'refreshing' | 'onRefresh'> & {
  /** Resolves when everything has been answered, or has failed. */
  onRefresh: () => Promise<unknown>;
  /** The page's navigation: it also loads whenever it comes into view. */
  navigation?: Showable;
  /** What happens elsewhere and changes what the page shows: it loads then too, if it is in view. */
  changedBy?: keyof Events;
};

/** The `refreshControl` of a page that is no list. */
export function PullToRefresh({ onRefresh, navigation, changedBy, ...props }: Props) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  const load = useEffectEvent(onRefresh); // each drawing may bring another function
  useLayoutEffect(() => navigation && whenShown(navigation, () => load()), [navigation]);
  useEffect(
    () => changedBy && AppEventBus.register(changedBy, () => navigation?.isFocused() && load()).remove,
    [navigation, changedBy],
  );
  return <RefreshControl {...props} refreshing={refreshing} onRefresh={refresh} />;
}
