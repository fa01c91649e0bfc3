import { hasLevelUp, showLevelUp } from '@/account/level/levelUp';
import { AppModel } from '@/app/AppModel';
import type { Page } from '@/app/navigation/Routes';
import { onceShown, type Showable } from '@/app/navigation/whenShown';
import { StorageUtils } from '@/app/StorageUtils';
import { teamRole } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { findTargetedCampaigns, markTargetedShown } from '@/campaigns/targetedCampaigns';
import { isUncovered } from '@/ui/overlays/isUncovered';
import { Modal } from '@/ui/overlays/Modal';
import { countShowing, findDialog } from './dialogs';
import { acceptInvitation, isInvited } from './invitation';
import { RewardModal } from './RewardModal';
import { TargetedCampaignModal } from './TargetedCampaignModal';
import { TollanProUpModal } from './TollanProUpModal';

/** Finds out whether there is something to greet the user with, and gives the way to show it. */
type Greeting = (page: Page) => Promise<(() => void) | undefined>;

/**
 * Greets the user with one thing at most: the first that there is. Whoever has left the page isn't followed, nor is a
 * sheet covered that is open by then. Only an invitation waits until they are back.
 */
export async function greet(page: Showable) {
  if (await isInvited()) return onceShown(page, acceptInvitation);
  for (const find of [findReward, findLevelUp, findTollanPro, findTargetCampaign]) {
    const show = await find(page);
    if (!isUncovered(page)) return;
    if (show) return show();
  }
}

/** What the server wants to be known. One such dialog a run. */
const findReward: Greeting = async (page) => {
  const item = AppModel.showActDialog && (await findDialog('dialog'));
  if (!item) return;
  return () => {
    AppModel.setShowActDialog(false);
    countShowing('dialog', item);
    Modal.show(<RewardModal item={item} page={page} />, { isCenter: true });
  };
};

const findLevelUp: Greeting = async () => (hasLevelUp() ? showLevelUp : undefined);

/** Once in a phone's life. */
const findTollanPro: Greeting = async () => {
  if (!UserModel.isLogin || teamRole() !== 'Tollan Pro') return;
  if (await StorageUtils.read('showTollanModal', false).catch(() => true)) return;
  return () => {
    StorageUtils.set('showTollanModal', true);
    Modal.show(<TollanProUpModal />, { isCenter: true });
  };
};

/** Once a day. */
const findTargetCampaign: Greeting = async () => {
  const [task] = await findTargetedCampaigns();
  if (!task) return;
  return () => {
    markTargetedShown();
    Modal.show(<TargetedCampaignModal task={task} />);
  };
};
