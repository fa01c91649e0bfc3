import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { observer } from 'mobx-react';
import { type Ref, useEffect } from 'react';
import type { CommentThread } from './CommentThread';
import type { Conversation } from './Conversation';
import { ConversationRow } from './ConversationRow';
import { ThreadFoot } from './ThreadFoot';

type Props = Omit<FlashListProps<Conversation>, 'data' | 'renderItem'> & {
  ref?: Ref<FlashListRef<Conversation>>;
  thread: CommentThread;
  /** As in `ConversationRow`. */
  forUsers?: boolean;
};

/** The page of a post: its comments, below whatever is its header. */
export const ThreadList = observer(({ thread, forUsers, ...list }: Props) => {
  const { items, next } = thread.pager;
  useEffect(thread.open, [thread]);
  return (
    <FlashList
      data={items}
      keyExtractor={({ comment }) => String(comment.id)}
      renderItem={({ item }) => <ConversationRow thread={thread} conversation={item} forUsers={forUsers} />}
      ListFooterComponent={<ThreadFoot thread={thread} />}
      onEndReached={next}
      maintainVisibleContentPosition={{ disabled: true }} // it would hide a new comment, which comes first
      showsVerticalScrollIndicator={false}
      {...list}
    />
  );
});
