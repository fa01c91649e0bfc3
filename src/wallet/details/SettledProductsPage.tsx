/*
 * Lists the products that make up one sales settlement, under the settlement's own sums. The
 * settlement id from the route goes into each page query; the sums of the first answer end up in
 * `renderHead` and the products in `SettledProductRow`, from where a press leads on to the orders
 * of one product.
 */
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { formatDate } from '@/app/tools/dates';
import { moneyText } from '@/app/tools/money';
import { asText } from '@/app/tools/untrusted';
import type { SalesSettlement, SettledProduct } from '../records';
import { WalletApi } from '../WalletApi';
import { DetailPage } from './DetailPage';
import { Facts } from './Facts';
import { SettledProductRow } from './SettledProductRow';
import { SettlementList } from './SettlementList';

/** The products by which the user has earned a settlement. */
export function SettledProductsPage({ route }: PageProps<'SettledProductsPage'>) {
  // Without an id only the bare `DetailPage` appears, and nothing is requested.
  const settlementId = asText(route.params?.settlementId);
  return (
    <DetailPage>
      {settlementId && (
        <SettlementList
          api={(query) => WalletApi.listSettledProducts({ ...query, settlementId })}
          renderHead={renderHead}
          renderItem={renderProduct}
        />
      )}
    </DetailPage>
  );
}

/**
 * Runs without sums until the first answer, so each value starts as undefined; after that a
 * missing count or id becomes null.
 */
const renderHead = (sums?: SalesSettlement) => (
  <Facts
    facts={[
      { name: I18n.t('myIncome.orderComplete'), value: sums && (sums.skuCount ?? null) },
      { name: I18n.t('myIncome.total'), value: sums && moneyText(sums.cashback) },
      { name: I18n.t('myIncome.paymentTime'), value: sums && formatDate(sums.settlementTime) },
      { name: I18n.t('myIncome.orderNubmer'), value: sums && (sums.settlementId ?? null) },
    ]}
  />
);

/**
 * Stands outside the page, so the list gets the same function on each render.
 */
const renderProduct = ({ item }: { item: SettledProduct }) => <SettledProductRow product={item} />;
