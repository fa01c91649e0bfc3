import { AppModel } from '@/app/AppModel';
import type { UserInfo } from '@/app/session/UserInfo';
import { Modal } from '@/ui/overlays/Modal';
import { LevelUpModal } from './LevelUpModal';

/** Keeps in mind that a refresh of the user's record brought a higher level, so that `showLevelUp` can tell them. */
export function noticeLevelUp(previous: Partial<UserInfo>, current: UserInfo) {
  const { userId, grade = 0 } = previous;
  if (userId && userId === current.userId && current.grade > grade)
    AppModel.setGradeLevelInfo({ oldGrade: grade, newGrade: current.grade });
}

export function showLevelUp() {
  const { gradeLevelInfo } = AppModel;
  if (!gradeLevelInfo) return;
  AppModel.setGradeLevelInfo(null);
  Modal.show(<LevelUpModal {...gradeLevelInfo} />, { isCenter: true, enableBackgroundTouchClose: false });
}
