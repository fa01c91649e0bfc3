import type { OpenPage } from '@/app/navigation/Routes';
import type { Showable } from '@/app/navigation/whenShown';
import type { SocialNews } from '../records';

/** A post in a page of its own. */
export type OpenPost = {
  /** At first what the list knew of it. */
  post: SocialNews;
  /** The tip that it was opened from, or -1. Some links say neither. */
  taskId?: number;
  navigation: Showable;
  route: OpenPage;
};
