/*
 * Explains a team bonus by the people whose sales brought it. The ledger record in the route
 * decides between `ofMembers` and `ofPartners`, each of which holds the request, the title, the
 * column names and the row for its case. The page feeds the chosen set into one `SettlementList`,
 * so both cases take the same path. A record of a type other than `teamSales` is treated as the
 * partner case.
 */
import type { ReactElement } from 'react';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asFlag, asRecord } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { IncomeRecordType, type MemberShare, type TeamSettlement } from '../records';
import { WalletApi } from '../WalletApi';
import { BonusHead } from './BonusHead';
import { DetailPage } from './DetailPage';
import { SettlementList } from './SettlementList';
import { ShareCaption, ShareRow } from './ShareRow';

/**
 * One case of the page. The parts belong together: `columns` needs a name for each person that
 * `renderItem` draws, and one more for the amount.
 */
type Shares = {
  /**
   * Typed after `listMemberShares`, so `listPartnerShares` has to fit the same query and answer.
   */
  api: typeof WalletApi.listMemberShares;
  /** What it is called. */
  kind: TextKey;
  columns: TextKey[];
  renderItem: (row: { item: MemberShare }) => ReactElement;
};

const memberOf = ({ userHead, userName }: MemberShare) => ({ head: userHead, name: userName });
/**
 * The leader's fields are optional in `MemberShare`, so head and name can be undefined here.
 */
const leaderOf = ({ upperUserHead, upperUserName }: MemberShare) => ({ head: upperUserHead, name: upperUserName });

/** What each member has brought by their sales. The members of those who lead Tollans are Tollans. */
const ofMembers = (leadsTollans: boolean): Shares => ({
  api: WalletApi.listMemberShares,
  kind: leadsTollans ? 'myIncome.orderTollanBonus' : 'myIncome.orderTeamBonus',
  columns: [leadsTollans ? 'myIncome.Tollan' : 'myIncome.account', 'myIncome.contributionBonus'],
  renderItem: ({ item }) => <ShareRow people={[memberOf(item)]} amount={item.amount} />,
});

/** The same of the members' members, each beside their leader. */
const ofPartners: Shares = {
  api: WalletApi.listPartnerShares,
  kind: 'myIncome.wenloOrderBonus',
  columns: ['myIncome.Wenlo', 'myIncome.Tollan', 'myIncome.contributionBonus'],
  renderItem: ({ item }) => <ShareRow people={[memberOf(item), leaderOf(item)]} amount={item.amount} />,
};

/** By whose sales the user has earned a team bonus. */
export function TeamBonusPage({ route }: PageProps<'TeamBonusPage'>) {
  // The whole ledger record is needed, not just an id: its type picks the case and its
  // `transactionId` serves as the settlement id. Without a record no list is shown.
  const record = asRecord(route.params?.data);
  const isOfMembers = record?.type === IncomeRecordType.teamSales;
  // The flag matters only for `teamSales`, where it changes the title and the first column's name.
  // The partner case has three columns whatever the flag says.
  const { api, kind, columns, renderItem } = isOfMembers ? ofMembers(asFlag(route.params?.showTollan)) : ofPartners;
  return (
    <DetailPage>
      {record && (
        <SettlementList
          api={(query) => api({ ...query, settlementId: record.transactionId })}
          renderHead={(sums?: TeamSettlement) => <BonusHead kind={I18n.t(kind)} bonus={sums} />}
          caption={<ShareCaption names={columns.map((name) => I18n.t(name))} />}
          renderItem={renderItem}
        />
      )}
    </DetailPage>
  );
}
