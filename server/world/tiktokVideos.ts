import type { TikTokVideo } from '@/app/tiktok/records';
import type { Task } from '@/missions/records';
import { makeClips } from './clips';
import type { Person } from './Person';
import { DAY } from './time';

/** What creators have on TikTok, newest first: videos for the campaigns that they have joined, and others. */
export function tiktokVideos({ id, campaigns, world }: Person): TikTokVideo[] {
  const clips = makeClips(world);
  const forCampaigns = campaigns.flatMap(({ task }) => videosFor(task));
  const others = Array.from({ length: 24 }, (_, number) => ({ key: `0${number}`, words: '', duration: 30 }));
  const now = Math.floor(Date.now() / 1000);

  return [...forCampaigns, ...others].map(({ key, words, duration }, index) => {
    const { title, imgUrl, videoUrl } = clips[index % clips.length] as (typeof clips)[number];
    const link = `${videoUrl}?id=${id}${key}`;
    // Those for campaigns are ahead of the clock by seconds: newer than a sign-up that happened a moment ago.
    const place = forCampaigns.length - index;
    return {
      id: `${id}${key}`,
      title: `${title} ${words}`.trim(),
      duration,
      cover_image_url: `${imgUrl}`,
      create_time: now + place * (place > 0 ? 1 : DAY / 1000),
      share_url: link,
      embed_link: link,
      embed_html: '',
    };
  });
}

/** As many good ones as a campaign asks for, one that is too short, and one without the campaign's words. */
function videosFor({ id, workCount, workConditionList }: Task) {
  const find = (type: number) => workConditionList.find((condition) => condition.type === type);
  const words = find(201)?.valueStr ?? '';
  const least = find(202)?.valueInt ?? 0;
  const good = Array(workCount).fill({ words, duration: least + 5 });
  const bad = [
    { words, duration: least - 5 },
    { words: '', duration: least + 5 },
  ];
  return [...good, ...bad].map((video, number) => ({ ...video, key: `${id}${number}` }));
}
