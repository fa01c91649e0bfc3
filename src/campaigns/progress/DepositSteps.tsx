import { I18n } from '@/app/I18n';
import { moneyText, sumOf } from '@/app/tools/money';
import { dayText } from '../dayText';
import type { TaskUser } from '../records';
import { Step } from './Step';
import { stepIcons } from './stepIcons';

/** The account has passed, and the first part of the bonus is paid. Most campaigns have none. */
export const DepositSteps = ({ taskUser }: { taskUser: TaskUser }) =>
  sumOf(taskUser.prepaidAward) > 0 && (
    <>
      <Step icon={stepIcons.passed} title={I18n.t('mission.registration')} time={dayText(taskUser.createTime)} />
      <Step
        icon={stepIcons.passed}
        title={I18n.t('mission.qualifySuccess', { name: moneyText(taskUser.prepaidAward) })}
        time={dayText(taskUser.joinCheckTime)}
      />
    </>
  );
