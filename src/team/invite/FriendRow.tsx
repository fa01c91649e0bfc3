/*
 * Draws one invited friend in either of two forms, chosen by showsSales. Without it, a box beside
 * the name tells the state of the sales task; with it, the box gives way to a row with two amounts
 * below. InviteBonusPage uses the second form for unfinished friends and the first for its list of
 * all.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { InvitedUser } from '../records';
import { LevelChip } from '../views/LevelChip';

/** Whether a friend has sold enough for the bonus, by the server's numbers. */
const states: TextKey[] = ['invite.inProgress', 'success', 'fail'];

type Props = { friend: InvitedUser; showsSales?: boolean };

/** A friend who has come by the user's invitation: how far they are, or what they have sold. */
export function FriendRow({ friend, showsSales }: Props) {
  const { head, name, grade, salesAmount, signAmount, salesTaskStatus } = friend;
  // The server's number is the index: 0 reads as in progress, 1 as success, 2 as failed. The order
  // of states must therefore not change. Any other number gives undefined, which leaves the text
  // empty while its caption stays.
  const state = states[salesTaskStatus];
  return (
    <View style={styles.row}>
      <PersonRow
        head={head}
        name={name}
        badge={<LevelChip grade={grade} />}
        right={
          !showsSales && (
            <View style={styles.state}>
              <Text style={styles.stateText}>{state && I18n.t(state)}</Text>
              <Text style={styles.caption}>{I18n.t('invite.salesStatus')}</Text>
            </View>
          )
        }
      />
      {showsSales && (
        <CountRow
          divided
          style={styles.sales}
          counts={[
            { name: I18n.t('invite.waitSales'), value: moneyText(salesAmount) },
            { name: I18n.t('invite.salesSuccessful'), value: moneyText(signAmount), color: Colors.green_1E8E5A },
          ]}
        />
      )}
    </View>
  );
}

/**
 * The row already keeps 16 from the screen's edges, so the amounts add no margin of their own. The
 * minimum width keeps the state boxes equally wide for short words.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 12, marginHorizontal: 16, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  state: { alignItems: 'center', gap: 4, minWidth: 96, padding: 8, borderRadius: 8, backgroundColor: '#F7F8F9' },
  stateText: { ...Styles.size_12, fontWeight: '500' },
  caption: { ...Styles.size_10, color: Colors.gray_808080 },
  sales: { marginHorizontal: 0, borderRadius: 8 },
});
