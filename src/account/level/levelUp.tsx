import { ofUser } from '@/app/session/ofUser';
import type { UserInfo } from '@/app/session/UserInfo';
import { Modal } from '@/ui/overlays/Modal';
import { type GradeLevelInfo, LevelUpModal } from './LevelUpModal';

/** A level-up that the user hasn't seen yet. */
const unseen = ofUser((): { levelUp?: GradeLevelInfo } => ({}));

/**
 * Keeps in mind that the user's record has brought a higher level, so that `showLevelUp` can tell them. Everybody begins at
 * level 1; nobody is promoted to it.
 */
export function noticeLevelUp({ userId, grade: newGrade = 1 }: Partial<UserInfo>, previous: Partial<UserInfo>) {
  const oldGrade = previous.grade || 1;
  if (userId && userId === previous.userId && newGrade > oldGrade) unseen().levelUp = { oldGrade, newGrade };
}

export const hasLevelUp = () => Boolean(unseen().levelUp);

export function showLevelUp() {
  const { levelUp } = unseen();
  if (!levelUp) return;
  unseen().levelUp = undefined;
  Modal.show(<LevelUpModal {...levelUp} />, { isCenter: true });
}
