import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatFansNum } from '@/app/tools/counts';
import { moneyText, sumOf } from '@/app/tools/money';
import { getLoginStatusStr } from '@/team/getLoginStatusStr';
import type { UpperUserInfo } from '@/team/records';
import { ReachButtons } from '@/team/views/ReachButtons';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { askToLeave, showPendingRequest } from './leaveTeam';

/** All about the user's team leader, and the way out of the team. Shown in `Modal`. */
export function LeaderSheet({ leader }: { leader: UpperUserInfo }) {
  const { rank = 0, unbindStatus } = leader;
  return (
    <Sheet title={I18n.t('my.master')}>
      <PersonRow
        head={leader.userHead}
        name={leader.userName}
        tiktok={leader.tiktokUserName}
        badge={
          rank > 0 && (
            <Text style={styles.rank}>
              {I18n.t('team.recommandTop')} {rank}
            </Text>
          )
        }
        right={<ReachButtons person={leader} />}
        style={styles.person}
      >
        <Text style={styles.faint}>{getLoginStatusStr(leader.lastLoginTime)}</Text>
        <TagView tags={leader.categoryTagList} />
      </PersonRow>
      <CountRow
        style={styles.counts}
        counts={[
          { name: I18n.t('follower'), value: formatFansNum(leader.followers) },
          { name: I18n.t('team.teamMember'), value: sumOf(leader.lowerCount, leader.lowerLowerCount) },
        ]}
      />
      <CountRow
        style={styles.counts}
        counts={[
          { name: I18n.t('team.produceTeamSold'), value: formatFansNum(piecesSold(leader)) },
          { name: I18n.t('team.incomeTeam'), value: moneyText(revenue(leader)) },
        ]}
      />
      {unbindStatus === 0 && <Action title={I18n.t('team.quitTeam')} onPress={() => askToLeave(leader)} />}
      {unbindStatus === 1 && <Action title={I18n.t('team.exitProcess')} onPress={() => showPendingRequest(leader)} />}
    </Sheet>
  );
}

const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <UIButtonWithSingleText text={title} btnStyle={styles.action} textStyle={styles.faint} onPress={onPress} />
);

const piecesSold = ({ productQuantity, lowerProductQuantity, lowerLowerProductQuantity }: UpperUserInfo) =>
  sumOf(productQuantity, lowerProductQuantity, lowerLowerProductQuantity);

const revenue = ({ gmvEst, lowerGmvEst, lowerLowerGmvEst }: UpperUserInfo) =>
  sumOf(gmvEst, lowerGmvEst, lowerLowerGmvEst);

const styles = StyleSheet.create({
  person: { paddingBottom: 16 },
  rank: { ...Styles.size_10, paddingHorizontal: 4, color: Colors.red_FA0C43, backgroundColor: Colors.red_fff2f2 },
  faint: { ...Styles.size_12, color: Colors.gray_808080 },
  counts: { marginHorizontal: 0 },
  action: { height: 44, marginTop: 8 },
});
