/*
 * Turns a check result into three titled groups of four figures, ready to be drawn. `coreData`
 * picks and formats the values, and `figuresOf` adds the icons by position. Texts are returned as
 * keys, so translating them is left to the caller. The groups are there even when nothing is
 * known, with "-" for each value.
 */
import type { ImageProps } from 'react-native';
import type { TextKey } from '@/i18n/Translations';
import { countText, figureText } from './figures';
import type { CheckResult } from './records';

/**
 * `value` is already formatted text, while `name` and `text` are still keys.
 */
type Figure = { icon: ImageProps['source']; name: TextKey; text: TextKey; value: string };

/** How many videos and live streams there were, and what each has brought. Without the creator marketplace nobody knows. */
export function coreData(result: CheckResult): { title: TextKey; figures: Figure[] }[] {
  // An empty result makes all figures below undefined, and so "-". Numbers that came along without
  // creator status are thereby not shown.
  const known: CheckResult = result.creatorStatus ? result : {};
  // `countText` shortens from just above 1000, so 1250 reads "1.3K". The number of live streams
  // goes through `figureText` instead and is written out in full.
  return [
    {
      title: 'diagnosis.videoProduct',
      figures: figuresOf(
        ['diagnosis.numberVideo', 'diagnosis.videoProductThirty', countText(known.salesVideos)],
        ['diagnosis.videoShowAverage', 'diagnosis.videoShowThirty', countText(known.avgSalesVideoViews)],
        ['diagnosis.averageVideo', 'diagnosis.averageVideoThirty', countText(known.avgSalesVideoLikes)],
        ['diagnosis.averageComment', 'diagnosis.averageCommentThirty', countText(known.avgSalesVideoComments)],
      ),
    },
    {
      title: 'diagnosis.liveStreamProduct',
      figures: figuresOf(
        ['diagnosis.liveStreamNumber', 'diagnosis.liveStreamNumberThirty', figureText(known.livestreams)],
        ['diagnosis.liveStreamProgram', 'diagnosis.liveStreamThirty', countText(known.avgLivestreamViews)],
        ['diagnosis.averageLikeStream', 'diagnosis.averageStreamText', countText(known.avgLivestreamLikes)],
        ['diagnosis.lastThirty', 'diagnosis.lastThirtyText', countText(known.avgLivestreamComments)],
      ),
    },
    {
      title: 'diagnosis.allVideo',
      figures: figuresOf(
        ['diagnosis.video', 'diagnosis.videoText', countText(known.totalVideos)],
        ['diagnosis.videoShowRerun', 'diagnosis.videoRerunText', countText(known.avgVideoViews)],
        ['diagnosis.loveRerata', 'diagnosis.loveRerataText', countText(known.avgVideoLikes)],
        ['diagnosis.flatComment', 'diagnosis.commentRetrayText', countText(known.avgVideoComments)],
      ),
    },
  ];
}

/** They always come in the same order: the number, views, likes, comments. */
const icons = [
  require('@/res/my/dialogsis/data_icon1.png'),
  require('@/res/my/dialogsis/data_icon2.png'),
  require('@/res/my/dialogsis/data_icon3.png'),
  require('@/res/my/dialogsis/data_icon4.png'),
];

/**
 * The index of a row picks its icon, so rows must be passed in the order of `icons`. A fifth row
 * would get no icon.
 */
const figuresOf = (...rows: [name: TextKey, text: TextKey, value: string][]): Figure[] =>
  rows.map(([name, text, value], index) => ({ icon: icons[index], name, text, value }));
