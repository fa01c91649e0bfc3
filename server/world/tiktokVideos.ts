import type { TikTokVideo } from '@/app/tiktok/records';
import { LINKS, type NewTaskWork, type Task } from '@/missions/records';
import { makeClips } from './clips';
import type { Participation } from './Participation';
import type { Person } from './Person';
import { DAY, formatTime } from './time';

/** What creators have on TikTok, newest first: videos for the campaigns that they take part in, and others. */
export function tiktokVideos({ id, campaigns, world }: Person): TikTokVideo[] {
  const clips = makeClips(world);
  const forCampaigns = campaigns
    .filter(({ outcome, task }) => outcome === 1 && task.type !== LINKS)
    .flatMap(({ task }) => videosFor(task));
  const others = Array.from({ length: 24 }, (_, number) => ({ key: `0${number}`, number, words: '', duration: 30 }));
  const now = Math.floor(Date.now() / 1000);

  return [...forCampaigns, ...others].map(({ key, number, words, duration }, index) => {
    const { title, imgUrl, videoUrl } = clips[number % clips.length] as (typeof clips)[number];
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
  return [...good, ...bad].map((video, number) => ({ ...video, number, key: `${id}${number}` }));
}

/** All that a campaign asks for, as the application hands it in. The creator's newest videos are for the newest campaign. */
export function worksFor({ task, person, info }: Participation): NewTaskWork[] {
  if (task.type === LINKS)
    return makeClips(person.world)
      .slice(0, info.workCount)
      .map(({ videoUrl }) => ({ video: videoUrl }));
  return tiktokVideos(person)
    .slice(0, info.workCount)
    .map((video) => ({
      description: video.title,
      img: video.cover_image_url,
      uploadTime: formatTime(video.create_time * 1000),
      length: video.duration,
      video: video.embed_link,
      videoId: video.id,
    }));
}
