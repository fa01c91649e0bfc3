/*
 * Draws the step in which accepted videos must remain online. The review decides whether the step
 * is absent, a bare title or complete; once it has passed, the online check decides icon, title
 * and time through headOf. The videos and the code card follow beneath.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { dayText, periodText } from '../dayText';
import { Step } from '../progress/Step';
import { stepIcons } from '../progress/stepIcons';
import type { WorksProps } from '../progress/WorksProps';
import { CheckStatus, type TaskUser } from '../records';
import { VideoCodeCard } from './VideoCodeCard';
import { VideoStrip } from './VideoStrip';

const { passed, failed } = CheckStatus;

/** Accepted videos must stay published for some days. There are none when the brand's review has failed. */
export function OnlineStep({ taskUser, works }: Pick<WorksProps, 'taskUser' | 'works'>) {
  const { qualityCheckStatus, onlineCheckStatus } = taskUser;
  if (qualityCheckStatus === failed) return null;
  if (qualityCheckStatus !== passed) return <Step icon={stepIcons.onlineLater} title={I18n.t('mission.verifyVideo')} />;
  // Any status but passed or failed counts as running, a missing one too. The reminder to keep the
  // videos published shows just then.
  const isRunning = onlineCheckStatus !== passed && onlineCheckStatus !== failed;
  return (
    <Step {...headOf(taskUser)}>
      {works.list.length > 0 && <VideoStrip works={works.list} />}
      {works.list.length > 0 && isRunning && <Text style={styles.note}>{I18n.t('mission.videoShouleRemain')}</Text>}
      <VideoCodeCard works={works} />
    </Step>
  );
}

function headOf({ onlineCheckStatus, onlineCheckStartTime, onlineCheckEndTime }: TaskUser) {
  // A finished check, passed or failed, shows the day it ended; one that isn't finished shows the
  // period from start to end.
  const time = dayText(onlineCheckEndTime);
  if (onlineCheckStatus === passed) return { icon: stepIcons.passed, title: I18n.t('mission.videoVerified'), time };
  if (onlineCheckStatus === failed)
    return { icon: stepIcons.failed, title: I18n.t('mission.FailVideoVerfied'), time, isCurrent: true, isLast: true };
  const period = periodText(onlineCheckStartTime, onlineCheckEndTime);
  return { icon: stepIcons.online, title: I18n.t('mission.verifyVideo'), time: period, isCurrent: true };
}

const styles = StyleSheet.create({
  note: { ...Styles.size_12, color: Colors.gray_808080 },
});
