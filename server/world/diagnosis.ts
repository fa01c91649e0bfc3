/*
 * Derives an account's figures from the person's followers, sales videos and id, without any
 * chance, so the same person gets the same result until their data changes.
 */
import type { CheckResult } from '@/aitools/diagnosis/records';
import type { Person } from './Person';

/** What TikTok's figures say about a creator's account. */
export function diagnose({ id, followers, isCreator, profile, promoted, tiktokUser }: Person): CheckResult {
  // Adding 1 keeps the logarithm finite at no followers, which score 0. With 9,999 followers the
  // score is 18 × 4 = 72.
  const weightScore = Math.min(100, Math.round(18 * Math.log10(followers + 1)));
  const value = {
    updateStatus: 1,
    accountScore: weightScore * 10,
    accountPer: Math.max(1, weightScore - 4),
    followers,
  };
  if (!isCreator) return { ...value, creatorStatus: false };

  const { salesVideos = 0, avgSalesVideoViews = 0 } = tiktokUser;
  // Both splits add up to 10,000. For id 8 the women are 4,550 and the men 5,450, and the ages
  // 3,500, 4,500 and 2,000.
  const femaleRate = 4000 + (id % 7) * 550;
  const ageRate1 = 2000 + (id % 5) * 500;
  return {
    ...value,
    creatorStatus: true,
    weightScore,
    promotedProducts: salesVideos + promoted.size,
    tagList: profile.categoryTagList,
    salesVideos,
    ...reactions('SalesVideo', avgSalesVideoViews),
    livestreams: id % 6,
    ...reactions('Livestream', id % 6 ? followers / 50 : 0),
    totalVideos: salesVideos * 2,
    ...reactions('Video', avgSalesVideoViews * 1.3),
    femaleRate,
    maleRate: 10_000 - femaleRate,
    ageRate1,
    ageRate2: 4500,
    ageRate3: 5500 - ageRate1,
  };
}

/**
 * The argument becomes part of the field names: "Video" with 3,600 views gives avgVideoViews
 * 3,600, avgVideoLikes 200 and avgVideoComments 9.
 */
const reactions = (to: 'SalesVideo' | 'Livestream' | 'Video', views: number) => ({
  [`avg${to}Views`]: Math.round(views),
  [`avg${to}Likes`]: Math.round(views / 18),
  [`avg${to}Comments`]: Math.round(views / 400),
});
