/*
 * Shows one post as a cell: its author and tags, then text and media, then likes and comments. A
 * press on the body and one on the comments share one function, which opens the post's page. The
 * presence of tips makes the difference between the two lists: it adds the read mark and goes
 * along as the task's id.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { asList } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { TagView } from '@/ui/display/TagView';
import { Text } from '@/ui/Text';
import { AuthorRow } from '../AuthorRow';
import { coverRatio } from '../aspectRatios';
import { LikesAndComments } from '../LikesAndComments';
import { PostKind, type SocialNews } from '../records';
import { PostPictures } from './PostPictures';
import { VideoCover } from './VideoCover';

type Props = {
  /**
   * memo compares by identity, so the cell is drawn again for another object, but not for a post
   * that was changed in place.
   */
  post: SocialNews;
  /** The tips that the post belongs to. They say whether the user has read it. */
  tips?: number;
};

/** A post in a list. */
export const PostCell = memo(function PostCell({ post, tips }: Props) {
  // -1 stands for a post that was opened outside the tips. As ?? replaces only null and undefined,
  // an id of 0 would be kept.
  const open = () => NavigationService.navigate('PostPage', { id: post.id, item: post, taskId: tips ?? -1 });
  return (
    <View style={styles.cell}>
      <AuthorRow post={post} right={tips !== undefined && <ReadMark isRead={post.isRead === true} />} size={40}>
        <TagView tags={asList(post.tagList)} most={Number.POSITIVE_INFINITY} />
      </AuthorRow>
      <UIButton style={styles.body} onPress={open}>
        {!!post.content && (
          <Text style={styles.content} numberOfLines={2}>
            {post.content}
          </Text>
        )}
        <Media post={post} />
      </UIButton>
      <View style={styles.counts}>
        <LikesAndComments post={post} onComments={open} />
      </View>
    </View>
  );
});

/**
 * Only the unread picture has a label for screen readers. A post without isRead counts as unread,
 * since PostCell compares it with true.
 */
const ReadMark = ({ isRead }: { isRead: boolean }) => (
  <Image
    source={countryPicture(isRead ? 'isRead' : 'unRead')}
    accessibilityLabel={isRead ? undefined : I18n.t('spoken.unread')}
  />
);

/**
 * Without any url nothing is drawn, not even the cover of a video. A kind other than pictures or
 * video ends in false, which React draws as nothing.
 */
function Media({ post }: { post: SocialNews }) {
  const urls = asList(post.resourceUrlList);
  if (urls.length === 0) return null;
  if (post.resourceType === PostKind.pictures) return <PostPictures urls={urls} aspectRatio={coverRatio(post)} />;
  return post.resourceType === PostKind.video && <VideoCover url={post.coverUrl} aspectRatio={coverRatio(post)} />;
}

/**
 * The cell's gap of 12 and the counts' margin of -8 leave 4 between the body and the counts.
 */
const styles = StyleSheet.create({
  cell: { gap: 12, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 4 },
  body: { gap: 12 },
  content: { lineHeight: 20 }, // as high with emojis as without
  counts: { flexDirection: 'row', gap: 12, marginTop: -8, marginLeft: -8 },
});
