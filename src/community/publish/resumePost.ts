import { NavigationService } from '@/app/navigation/NavigationService';
import { onceShown, type Showable } from '@/app/navigation/whenShown';
import { findLostShot } from './pickMedia';

/** Begins a post with what was taken while the phone had ended the application behind its camera. */
export async function resumePost(page: Showable) {
  const dataList = await findLostShot();
  const [shot] = dataList;
  if (!shot) return;
  const type = shot.type.startsWith('video/') ? 1 : 0;
  onceShown(page, () => NavigationService.navigate('PublishPage', { dataList, type }));
}
