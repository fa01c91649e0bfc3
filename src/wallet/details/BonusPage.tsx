/*
 * Explains a bonus from the record that the route brings. The record's type decides the form:
 * invitations load a list of friends, while the others are drawn from the record alone. Without a
 * record, or with a type that has no known kind, nothing is rendered and `DetailPage` shows its
 * empty state.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asRecord } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { kindOf } from '../ledger/recordKinds';
import { type IncomeRecord, type SettledFriend, type TeamSettlement, IncomeRecordType as Type } from '../records';
import { WalletApi } from '../WalletApi';
import { BonusHead } from './BonusHead';
import { DetailPage } from './DetailPage';
import { Section } from './Section';
import { SettlementList } from './SettlementList';
import { ShareCaption } from './ShareRow';

/** What the platform has given: for friends who came, as a prize, or just so. */
export function BonusPage({ route }: PageProps<'BonusPage'>) {
  const record = asRecord(route.params?.data);
  return <DetailPage>{record && renderBonus(record)}</DetailPage>;
}

function renderBonus(record: IncomeRecord) {
  const { type, value, createTime, upperUserHead, upperUserName, showContent = '' } = record;
  // Has no `settlementId`, which `BonusHead` turns into `null`, and so the line for the reference
  // number is left out.
  const bonus = { amount: value, settlementTime: createTime };
  switch (type) {
    case Type.invitation:
      return renderFriends(record);
    case Type.prize:
      return <BonusHead kind={showContent} bonus={bonus} />;
    case Type.platformTopUp:
      return <BonusHead kind={I18n.t('myIncome.platformBonus')} bonus={bonus} />;
    case Type.platformBonus:
      return (
        <>
          <BonusHead kind={I18n.t('myIncome.platformBonus')} bonus={bonus} />
          <Section title={I18n.t('myIncome.account')}>
            <PersonRow head={upperUserHead} name={upperUserName} size={40} />
          </Section>
        </>
      );
    default: {
      // Types without a case of their own take their name from the ledger's kinds.
      const kind = kindOf(record);
      return kind && <BonusHead kind={I18n.t(kind.name)} bonus={bonus} />;
    }
  }
}

/**
 * The record's transaction id serves as the settlement id for the query. The head takes its amount
 * and time from the loaded sums, not from the record, and shows outlines while these are missing.
 */
const renderFriends = ({ transactionId }: IncomeRecord) => (
  <SettlementList
    api={(query) => WalletApi.listSettledFriends({ ...query, settlementId: transactionId })}
    renderHead={(sums?: TeamSettlement) => <BonusHead kind={I18n.t('myIncome.inviteBonus')} bonus={sums} />}
    caption={<ShareCaption names={[I18n.t('myIncome.account')]} />}
    renderItem={renderFriend}
  />
);

const renderFriend = ({ item }: { item: SettledFriend }) => (
  <PersonRow head={item.lowerUserHead} name={item.lowerUserName} size={40} style={styles.friend} />
);

const styles = StyleSheet.create({
  friend: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
});
