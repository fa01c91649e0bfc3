import type { ImageProps } from 'react-native';
import type { TextKey } from '@/i18n/Translations';

export type Mark = { icon: ImageProps['source']; text: TextKey };

/** How far the review of a video or link is, by its `CheckStatus`. Servers know further ones, which have no mark. */
export const workMarks: Record<number, Mark | undefined> = [
  { icon: require('@/res/home/Mission/missionIng.png'), text: 'mission.videoUnderReview' },
  { icon: require('@/res/home/Mission/missionOk.png'), text: 'mission.videoReviewSuccess' },
  { icon: require('@/res/home/Mission/missionFail.png'), text: 'mission.reviewFailed' },
];
