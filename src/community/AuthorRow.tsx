/*
 * Fills a `PersonRow` with the author of a post, and adds the badge when the post's labels include
 * "Marbel".
 */
import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { asList } from '@/app/tools/untrusted';
import { PersonRow } from '@/ui/display/PersonRow';
import type { SocialNews } from './records';

/**
 * The post supplies the three omitted props. The others are spread last, so a `size` from the
 * caller replaces the 34.
 */
type Props = Omit<ComponentProps<typeof PersonRow>, 'head' | 'name' | 'badge'> & { post: SocialNews };

/** Who has written a post. A Marbel has a badge. */
export const AuthorRow = ({ post: { avatar, nickname, userLabelList }, ...row }: Props) => (
  <PersonRow
    head={avatar}
    name={nickname}
    badge={
      asList(userLabelList).includes('Marbel') && (
        <Image source={require('@/res/community/marbel.png')} accessible accessibilityLabel="Marbel" />
      )
    }
    size={34}
    {...row}
  />
);
