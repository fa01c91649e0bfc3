/*
 * Chooses what stands below the comments from the state of the thread's pager. The cases are tried
 * in order, and each relies on those before it having been ruled out. An empty list gets a large
 * sign for failure or loading, while a list with comments gets a small footer.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { ListFooter } from '@/ui/lists/ListFooter';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CommentPlaceholders } from './CommentPlaceholders';
import type { CommentThread } from './CommentThread';

/** Stands below a post's comments: that more are coming, that they have failed, that there are none, or no more. */
export const ThreadFoot = observer(({ thread }: { thread: CommentThread }) => {
  const { items, loading, failed, hasMore, tryAgain } = thread.pager;
  if (failed && items.length === 0)
    return (
      <View style={styles.failed}>
        <TryAgain onPress={tryAgain} />
      </View>
    );
  if (loading && items.length === 0) return <CommentPlaceholders />;
  // With 20 comments shown and more to come, this footer stays below them, also between two loads.
  if (loading || failed || hasMore) return <ListFooter loading={loading} failed={failed} onTryAgain={tryAgain} />;
  // Only here is an empty list known to be complete: nothing is loading, has failed or is still to
  // come.
  if (items.length === 0) return <Text style={styles.none}>{I18n.t('community.noComment')}</Text>;
  return (
    <View style={styles.end}>
      <View style={styles.line} />
      <Text style={styles.text}>{I18n.t('community.end')}</Text>
      <View style={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  failed: { paddingHorizontal: 16 },
  none: { paddingVertical: 40, textAlign: 'center', color: Colors.gray_999 },
  end: { ...Styles.center, flexDirection: 'row', gap: 8, height: 72 },
  line: { width: 32, height: StyleSheet.hairlineWidth, backgroundColor: Colors.gray_CCC },
  text: { ...Styles.size_12, color: Colors.gray_999 },
});
