import { type ComponentProps, type Ref, useEffect } from 'react';
import { updateUserInfo } from '@/app/session/refreshUser';
import { LList } from '@/ui/lists/LList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { SumCoinView } from './SumCoinView';

type Props<Item> = Omit<ComponentProps<typeof LList<Item>>, 'ref'> & { ref?: Ref<LList<Item>> };

/** A list below the user's coins. The balance is asked for whenever the list is. */
export function BalanceList<Item>({ header, ...list }: Props<Item>) {
  useEffect(() => {
    updateUserInfo();
  }, []);
  return (
    <LList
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
