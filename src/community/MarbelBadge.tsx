import { Image } from 'react-native';
import { asList } from '@/app/navigation/params';
import type { SocialNews } from './records';

/** Stands behind the name of a post's author who is a Marbel. */
export const MarbelBadge = ({ post }: { post: SocialNews }) =>
  asList(post.userLabelList).includes('Marbel') && (
    <Image source={require('@/res/community/marbel.png')} accessibilityLabel="Marbel" />
  );
