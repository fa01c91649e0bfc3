/*
 * Draws one comment with the replies known so far, and a button below them while the conversation
 * has more. The comment and its replies go through the same renderComment, which pairs each with
 * the conversation, so that the comment sheet and the thread know where it stands. A press opens
 * the sheet on that remark, and a long press may offer to delete it through the thread. The
 * replies and the loading state belong to the conversation; the row keeps no state of its own.
 */
import { observer } from 'mobx-react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { showActions } from '@/ui/overlays/ActionSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SocialComment } from '../records';
import { hasDeletePrivacy } from '../rights';
import { CommentRow } from './CommentRow';
import { openCommentSheet } from './CommentSheet';
import type { CommentThread, Remark } from './CommentThread';
import type { Conversation } from './Conversation';

type Props = {
  thread: CommentThread;
  conversation: Conversation;
  /** Guests who want more than to read are led to the sign-in. */
  forUsers?: boolean;
};

/** A comment on a post, with the replies that are shown below it. */
export const ConversationRow = observer(({ thread, conversation, forUsers = false }: Props) => {
  // These getters are read while rendering, so the observer can follow what they read. A comment
  // that came with three replies shows two and has more; the first press on the button then loads
  // a page of up to ten. showMore can be taken out of its object because it is an arrow function.
  const { comment, replies, hasMore, loading, showMore } = conversation;
  // Without forUsers the action runs at once and checkLogin isn't asked. Writing an answer isn't
  // wrapped in this, since the thread's publish looks for a login itself.
  const ifAllowed = (action: () => void) => () => (!forUsers || LoginHelper.checkLogin()) && action();
  // The comparison is by identity, as in the thread's delete, so the very objects of the
  // conversation must be passed on, not copies.
  const renderComment = (one: SocialComment) => (
    <CommentRow
      key={one.id}
      comment={one}
      isReply={one !== comment}
      onPress={() => openCommentSheet(thread, { comment: one, conversation })}
      onLongPress={ifAllowed(() => offerToDelete(thread, { comment: one, conversation }))}
    />
  );
  return (
    <View style={styles.block}>
      {renderComment(comment)}
      {replies.map(renderComment)}
      {hasMore && (
        <UIButton style={styles.more} onPress={ifAllowed(showMore)}>
          <View style={styles.line} />
          <Text style={styles.text}>{I18n.t('community.readMore')}</Text>
          {loading ? (
            <ActivityIndicator size={12} color={Colors.gray_999} />
          ) : (
            <Image source={require('@/res/nav/back.png')} tintColor={Colors.gray_999} style={styles.arrow} />
          )}
        </UIButton>
      )}
    </View>
  );
});

/** Whoever may not delete a comment sees nothing. */
function offerToDelete(thread: CommentThread, remark: Remark) {
  if (!hasDeletePrivacy(thread.post, remark.comment)) return;
  showActions([{ text: I18n.t('delete'), action: () => thread.delete(remark) }]);
}

const styles = StyleSheet.create({
  block: { paddingBottom: 8, backgroundColor: Colors.white },
  more: { ...Styles.row, alignSelf: 'flex-start', gap: 8, minHeight: 44, marginLeft: 58, paddingRight: 16 },
  line: { width: 20, height: StyleSheet.hairlineWidth, backgroundColor: Colors.gray_999 },
  text: { ...Styles.size_12, color: Colors.gray_999 },
  arrow: { width: 12, height: 12, transform: [{ rotate: '-90deg' }] },
});
