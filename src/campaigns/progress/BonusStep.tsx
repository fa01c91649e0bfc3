/*
 * Picks the closing step of a campaign from the state of the award check: running, passed, failed
 * or not begun. Each state has its own icon and title, and except after a failure the title also
 * depends on whether a first part was paid, in which case it names the final payment.
 */
import { I18n } from '@/app/I18n';
import { sumOf } from '@/app/tools/money';
import { dayText } from '../dayText';
import { finalPayment } from '../finalPayment';
import { CheckStatus, type TaskUser } from '../records';
import { Step } from './Step';
import { stepIcons } from './stepIcons';

const { running, passed, failed } = CheckStatus;

/** The bonus, or what the first part has left of it. Whoever has failed gets none. */
export function BonusStep({ taskUser }: { taskUser: TaskUser }) {
  const { qualityCheckStatus, onlineCheckStatus, awardCheckStatus } = taskUser;
  // This comes before any look at the award check, whatever that says. `ReviewStep` draws its
  // failure as the last step, with no line leading on to another.
  if (qualityCheckStatus === failed || onlineCheckStatus === failed) return null;

  // The same test as in `DepositSteps`, so the titles here speak of a remaining payment exactly
  // when those steps are shown.
  const hasDeposit = sumOf(taskUser.prepaidAward) > 0;
  const name = finalPayment(taskUser);
  const time = dayText(taskUser.awardCheckTime);

  if (awardCheckStatus === running) {
    const title = hasDeposit ? I18n.t('mission.repaymentReceive', { name }) : I18n.t('mission.bonusGoBalance');
    return <Step icon={stepIcons.bonus} title={title} time={I18n.t('mission.bonusProcess')} isCurrent isLast />;
  }
  if (awardCheckStatus === passed) {
    const title = hasDeposit ? I18n.t('mission.repaymentSuccess', { name }) : I18n.t('mission.bonusGoWallet');
    return <Step icon={stepIcons.passed} title={title} time={time} isLast />;
  }
  if (awardCheckStatus === failed)
    return <Step icon={stepIcons.failed} title={I18n.t('mission.bonusFailWallet')} time={time} isLast />;
  // Reached when the award check has none of the three states, for instance when it is undefined.
  // There is no time to show yet.
  const title = hasDeposit ? I18n.t('mission.repaymentReceive', { name }) : I18n.t('mission.bonusWillGoWallet');
  return <Step icon={stepIcons.bonusLater} title={title} isLast />;
}
