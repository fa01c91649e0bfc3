/*
 * Draws the tags, text and date of a post, and then the heading over its comments with their
 * number. All but the number comes from the post itself. The number is read from the shared
 * counts, to which the comment thread adds when the user publishes, so the heading can follow
 * without a new post object.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatDate } from '@/app/tools/dates';
import { asList } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { COMMUNITY_TIME } from '../formatCommentTime';
import { postCounts } from '../postCounts';
import type { SocialNews } from '../records';

/** What a post says, down to the heading of its comments. */
export const PostText = observer(({ post }: { post: SocialNews }) => {
  // The row of tags is left out when there are none, because even an empty one would add another
  // gap of 8 to the column.
  const tags = asList(post.tagList);
  return (
    <View style={styles.block}>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      )}
      <Text style={styles.text}>{post.content}</Text>
      <Text style={styles.date}>{formatDate(post.createTime, 'DD-MM-yyyy', COMMUNITY_TIME)}</Text>
      <View style={styles.line} />
      <Text style={styles.title} accessibilityRole="header">
        {I18n.t('community.comment')} <Text style={styles.count}>{postCounts().of(post).numComment}</Text>
      </Text>
    </View>
  );
});

/**
 * The gap of 8 adds to the line's own margin of 4, which leaves 12 points above and below it.
 */
const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 2 },
  tag: { maxWidth: '100%', color: '#2F6BD8' },
  text: { fontSize: 14, lineHeight: 20, color: Colors.black_1A1A1A },
  date: { ...Styles.size_12, color: Colors.gray_999 },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 4, backgroundColor: Colors.gray_D9D9D9 },
  title: { ...Styles.size_14, marginBottom: 12, fontWeight: '600', color: Colors.black_1A1A1A },
  count: { fontWeight: '400' },
});
