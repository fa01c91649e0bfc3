/*
 * Draws a comment or a reply as one large button and leaves it to the caller what a press or a
 * long press does. Both kinds share the layout; isReply indents the row, shrinks the head and lets
 * the name of whoever is answered follow the author's. The word for replying beside the time is
 * plain text without a press of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { formatCommentTime } from '../formatCommentTime';
import type { SocialComment } from '../records';

type Props = {
  comment: SocialComment;
  /**
   * Where it isn't set, sourceUserNickname stays hidden even if the comment has one.
   */
  isReply?: boolean;
  onPress: () => void;
  onLongPress: () => void;
};

/** A comment or a reply. A press answers it. */
export const CommentRow = ({ comment, isReply, onPress, onLongPress }: Props) => (
  <UIButton style={[styles.row, isReply && styles.reply]} onPress={onPress} onLongPress={onLongPress}>
    <Avatar head={comment.avatar} size={isReply ? 20 : 34} />
    <View style={styles.texts}>
      <View style={styles.names}>
        <Text style={styles.name} numberOfLines={1}>
          {comment.nickname}
        </Text>
        {isReply && !!comment.sourceUserNickname && (
          <>
            <Image source={require('@/res/community/reply.png')} style={styles.mark} />
            <Text style={styles.name} numberOfLines={1}>
              {comment.sourceUserNickname}
            </Text>
          </>
        )}
      </View>
      <Text style={styles.content}>{comment.content}</Text>
      <Text style={styles.time}>
        {formatCommentTime(comment.commentTime)} <Text style={styles.answer}>{I18n.t('community.reply')}</Text>
      </Text>
    </View>
  </UIButton>
);

/**
 * A reply begins at 58, which is a comment's padding of 16, head of 34 and gap of 8, so its head
 * stands right below the comment's text. Both names may shrink, so that two long ones share the
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  reply: { paddingLeft: 58 },
  texts: { flex: 1, gap: 4 },
  names: { ...Styles.row, gap: 4 },
  name: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  mark: { width: 8, height: 8 },
  content: { fontSize: 14, lineHeight: 20, color: Colors.black_1A1A1A },
  time: { ...Styles.size_12, color: Colors.gray_999 },
  answer: { ...Styles.size_12, fontWeight: '500', color: Colors.gray_666 },
});
