/*
 * Sets up the general `RequestList` for requests to leave, with no state of its own. The requests
 * come from `listLeaveRequests`, are grouped by `recentFirst`, and are answered through
 * `answerLeaving`. `RequestList` looks for the status of `yes` or `no` in a fresh list to tell
 * whether an answer has arrived, so 1 and 3 must mean the same there as in `outcomes`. Status 0
 * has no outcome, and its row offers the button instead.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Showable } from '@/app/navigation/whenShown';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TeamApi } from '../TeamApi';
import { RequestList } from './RequestList';
import type { Outcome } from './RequestRow';
import { recentFirst } from './recentFirst';

/** Members who want to leave the user's team. */
export const LeaveRequests = ({ page }: { page: Showable }) => (
  <RequestList
    page={page}
    header={
      <View style={styles.note}>
        <Image source={require('@/res/my/take_info.png')} tintColor={Colors.white} />
        <Text style={styles.text}>{I18n.t('team.releaseTips')}</Text>
      </View>
    }
    api={TeamApi.listLeaveRequests}
    arrange={recentFirst}
    outcomeOf={(status) => outcomes[status]}
    question={I18n.t('team.unbindTitle')}
    agree={I18n.t('team.agreedRelease')}
    answer={TeamApi.answerLeaving}
    yes={{ status: 1, success: 'team.successRealse', failure: 'team.failRealse' }}
    no={{ status: 3, success: 'team.successResistRealse', failure: 'team.failRefuseRealse' }}
  />
);

/** By the server's numbers. */
const outcomes: Record<number, Outcome> = {
  1: { text: 'team.approved' },
  2: { text: 'team.approvedBySystem' },
  3: { text: 'team.unBindRefused', isRed: true },
  4: { text: 'fail' },
};

const styles = StyleSheet.create({
  note: { ...Styles.row, gap: 10, paddingVertical: 10, paddingHorizontal: 16, backgroundColor: Colors.black_333 },
  text: { ...Styles.size_12, flex: 1, color: Colors.white },
});
