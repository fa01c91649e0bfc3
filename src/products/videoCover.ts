import type { CaseVideo } from './records';

/** The picture that stands for a video. Without one of its own the file server takes it from the video. */
export const videoCover = ({ imgUrl, videoUrl }: CaseVideo) =>
  imgUrl || `${videoUrl}?x-oss-process=video/snapshot,t_700,w_600,h_600,m_fast`;
