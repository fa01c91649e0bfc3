/*
 * Lists the e-wallets in a sheet over the form. A tap closes the sheet and hands the wallet to
 * `onChoose`.
 */
import { useContext } from 'react';
import { I18n } from '@/app/I18n';
import type { PageQuery } from '@/app/requests/Pager';
import { PagedList } from '@/ui/lists/PagedList';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import type { BankEntry } from '../records';
import { WalletApi } from '../WalletApi';
import { accountKinds } from './accountKinds';
import { BankPlaceholders } from './BankPlaceholders';
import { BankRow } from './BankRow';

/** The e-wallets that money can be sent to. */
export function WalletSheet({ onChoose }: { onChoose: (wallet: BankEntry) => void }) {
  const close = useContext(CloseOverlay);
  // The wallet is passed on only if `close` returns something truthy, so no choice is made by a
  // tap that closes nothing.
  const choose = (wallet: BankEntry) => close() && onChoose(wallet);
  return (
    <Sheet title={I18n.t('myIncome.eWallet')} height={0.6}>
      <PagedList
        api={getWallets}
        placeholder={<BankPlaceholders />}
        renderItem={({ item }) => <BankRow bank={item} kind={accountKinds.wallet} onPress={choose} />}
      />
    </Sheet>
  );
}

/**
 * Standing outside the component, this stays the same function at every render. `type` comes last
 * so that the query can't replace it.
 */
const getWallets = (query: PageQuery) => WalletApi.listBanks({ ...query, type: accountKinds.wallet.type });
