import { asList } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import type { TiktokUser } from '@/products/records';
import type { TaskCondition } from '../records';

/** A figure of the user's account, and how high the campaign wants it to be. */
export type Figure = {
  type: number;
  title: TextKey;
  /** Missing when it couldn't be loaded. */
  value?: number;
  needed: number;
};

/** The type of the condition that is about money. */
export const SALES = 106;

/** What TikTok tells about an account: followers, views and videos. */
const ON_TIKTOK = [102, 104, 105];

export const isTooLow = ({ value = Number.POSITIVE_INFINITY, needed }: Figure) => value < needed;

/** The figures that a campaign asks for. What is no number has none: the server judges it alone. */
export function figuresOf(
  conditions: TaskCondition[] | undefined,
  { followers = 0, avgSalesVideoViews = 0, salesVideos = 0 }: TiktokUser = {},
  { grade = 0, sales }: { grade?: number; sales?: number } = {},
): Figure[] {
  const known: Record<number, [title: TextKey, value?: number]> = {
    101: ['my.lv', grade],
    102: ['mission.followerCount', followers],
    104: ['mission.averageVideo', avgSalesVideoViews],
    105: ['mission.videoNum', salesVideos],
    [SALES]: ['mission.gmvInVantaro', sales],
  };
  return asList(conditions).flatMap(({ type, valueInt = 0 }) => {
    const [title, value] = known[type] ?? [];
    return title ? [{ type, title, value, needed: valueInt }] : [];
  });
}

/** Whether an account is refused for its figures on TikTok, which its owner can improve. */
export function lacksOnTiktok(code: number, figures: Figure[]) {
  if (![654, 666].includes(code)) return [655, 656, 657].includes(code);
  return figures.some((figure) => ON_TIKTOK.includes(figure.type) && isTooLow(figure));
}
