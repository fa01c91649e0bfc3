import type { TikTokVideo } from '@/app/tiktok/records';
import { CheckStatus, LINKS, type NewTaskWork } from '@/campaigns/records';
import { makeClips } from './clips';
import type { Participation } from './Participation';
import type { Person } from './Person';
import { DAY, formatTime } from './time';

/** What creators have on TikTok, newest first: videos for the campaigns that they take part in, and others. */
export function tiktokVideos({ id, campaigns, world }: Person): TikTokVideo[] {
  const clips = makeClips(world);
  const forCampaigns = campaigns.filter(({ outcome, task }) => outcome === 1 && task.type !== LINKS).flatMap(videosFor);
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

/** As many good ones as a campaign asks for and has rejected, one that is too short, and one without the campaign's words. */
function videosFor(campaign: Participation) {
  const { id, workCount, workConditionList } = campaign.task;
  const find = (type: number) => workConditionList.find((condition) => condition.type === type);
  const words = find(201)?.valueStr ?? '';
  const least = find(202)?.valueInt ?? 0;
  const rejected = campaign.worksWith(CheckStatus.failed).length;
  const good = Array.from({ length: workCount + rejected }, (_, index) => ({
    number: index + 2,
    words,
    duration: least + 5,
  }));
  const bad = [
    { number: 0, words, duration: least - 5 },
    { number: 1, words: '', duration: least + 5 },
  ];
  return [...good, ...bad].map((video) => ({ ...video, key: `${id}${video.number}` }));
}

/**
 * What a campaign still waits for, as the application hands it in. The creator's newest videos are for the newest
 * campaign.
 */
export function worksFor({ task, person, works, info }: Participation): NewTaskWork[] {
  const missing = info.workCount - works.filter(({ status }) => status !== CheckStatus.failed).length;
  if (task.type === LINKS)
    return makeClips(person.world)
      .slice(0, missing)
      .map(({ videoUrl }) => ({ video: videoUrl }));
  return tiktokVideos(person)
    .filter(({ embed_link }) => !works.some(({ video }) => video === embed_link))
    .slice(0, missing)
    .map((video) => ({
      description: video.title,
      img: video.cover_image_url,
      uploadTime: formatTime(video.create_time * 1000),
      length: video.duration,
      video: video.embed_link,
      videoId: video.id,
    }));
}
