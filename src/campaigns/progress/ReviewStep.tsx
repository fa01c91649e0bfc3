import type { ReactNode } from 'react';
import { I18n } from '@/app/I18n';
import { sumOf } from '@/app/tools/money';
import { dayText, periodText } from '../dayText';
import { CheckStatus, type TaskUser } from '../records';
import { Step } from './Step';
import { stepIcons } from './stepIcons';

type Props = {
  taskUser: TaskUser;
  /** What was handed in, and the way to hand in more. It goes once the brand has accepted enough. */
  children?: ReactNode;
};

/** The brand looks at the videos or links. */
export function ReviewStep({ taskUser, children }: Props) {
  const { qualityCheckStatus, qualityCheckStartTime, qualityCheckEndTime, onlineCheckStartTime, workCount } = taskUser;
  if (qualityCheckStatus === CheckStatus.passed) {
    const title = I18n.t('mission.videoReviewSuccess');
    return <Step icon={stepIcons.passed} title={title} time={dayText(onlineCheckStartTime)} />;
  }
  const count = workCount > 0 ? ` (${sumOf(taskUser.agreeWorkCount)}/${workCount})` : '';
  const hasFailed = qualityCheckStatus === CheckStatus.failed;
  return (
    <Step
      icon={hasFailed ? stepIcons.failed : stepIcons.videos}
      title={I18n.t('mission.vidoeReview') + count}
      time={hasFailed ? dayText(qualityCheckEndTime) : periodText(qualityCheckStartTime, qualityCheckEndTime)}
      isCurrent
      isLast={hasFailed}
    >
      {children}
    </Step>
  );
}
