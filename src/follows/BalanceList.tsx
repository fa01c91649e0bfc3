import { type ComponentProps, type Ref, useEffect } from 'react';
import { updateUserInfo } from '@/app/session/refreshUser';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { SumCoinView } from './SumCoinView';

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'ref'> & { ref?: Ref<PagedList<Item>> };

/** A list below the user's coins. The balance is asked for whenever the list is. */
export function BalanceList<Item>({ header, ...list }: Props<Item>) {
  useEffect(() => {
    updateUserInfo();
  }, []);
  return (
    <PagedList
      {...list}
      header={
        <>
          <SumCoinView />
          {header}
        </>
      }
      placeholder={<RowPlaceholders />}
      onRefresh={updateUserInfo}
    />
  );
}
