/*
 * Draws the recommended creators in one of four states, chosen from `list` and `loading`: failed,
 * nobody to follow, placeholders, or cards. It keeps no state of its own. As an observer it
 * follows `creators`, and hands presses on to `onFollow` and `onRefresh`; only the retry after a
 * failure calls `load` directly.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CreatorPlaceholders } from '../CreatorPlaceholders';
import type { Creator, Creators } from './Creators';
import { FollowButton } from './FollowButton';

type Props = { creators: Creators; onFollow: (creator: Creator) => void; onRefresh: () => void };

/** Whom the user can follow now. */
export const CreatorCards = observer(function CreatorCards({ creators, onFollow, onRefresh }: Props) {
  // `load` is taken off its object here and given to a button, so it has to work without being
  // called as a method.
  const { list, loading, load } = creators;
  // A missing list counts as a failure once `loading` is false. So `loading` must be true before
  // the first drawing, or the failure flashes up ahead of the placeholders.
  if (!list && !loading) return <EmptyState kind="load_failed" onButtonPress={load} style={styles.empty} />;
  // This comes before the head, so an empty list offers no refresh button either.
  if (list?.length === 0) return <EmptyState title={I18n.t('interlock.unRecommend')} style={styles.empty} />;
  // While a list is loaded anew, the old cards stay, with their buttons and the refresh disabled.
  return (
    <View style={styles.creators}>
      <View style={styles.head}>
        <Text style={styles.title} accessibilityRole="header">
          {I18n.t('interlock.recommender')}
        </Text>
        <UIButton disabled={loading} style={[styles.refresh, loading && styles.faint]} onPress={onRefresh}>
          <Text style={styles.refreshText}>{I18n.t('interlock.refresh')}</Text>
          <Image source={require('@/res/interlock/refresh.png')} />
        </UIButton>
      </View>
      {list ? (
        list.map((creator) => (
          <PersonRow
            key={creator.id}
            head={creator.userHead}
            name={creator.userName}
            nameLines={2}
            tiktok={creator.tiktokUserName}
            right={<FollowButton status={creator.status} disabled={loading} onPress={() => onFollow(creator)} />}
            style={styles.card}
          />
        ))
      ) : (
        <CreatorPlaceholders />
      )}
      {list && <Text style={styles.note}>{I18n.t('interlock.noGetPoint')}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  creators: { marginHorizontal: 12 },
  head: { ...Styles.between, gap: 8, minHeight: 44, marginTop: 8, paddingHorizontal: 4 },
  title: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  refresh: { ...Styles.row, gap: 4, minHeight: 44 },
  refreshText: { ...Styles.size_12, color: Colors.gray_808080 },
  faint: { opacity: 0.4 },
  card: { marginBottom: 8, padding: 12, borderRadius: 12, backgroundColor: Colors.white },
  note: { ...Styles.size_12, marginVertical: 8, textAlign: 'center', color: Colors.gray_999 },
  empty: { paddingTop: 48 },
});
