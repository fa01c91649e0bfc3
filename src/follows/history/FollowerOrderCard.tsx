/*
 * Shows one order of followers as a card: how many were ordered, its state, its time and the faces
 * of those who have come. Pressing it opens the details, which get the whole order as a parameter.
 * The outline shares the card and row styles.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { formatDate } from '@/app/tools/dates';
import { asList } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { AvatarRow } from '@/ui/display/AvatarRow';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { FollowingBuyOrder } from '../records';

/**
 * Read twice: as a key of `states`, and by the card to turn the state amber instead of green.
 */
const IN_PROGRESS = 0;
/**
 * A state that isn't listed, such as 1, gets 'interlock.component.alreadyFollow' in the card.
 */
const states: Record<number, TextKey> = { [IN_PROGRESS]: 'invite.inProgress', 2: 'completed' };

/** How many of the followers are shown when there are more. */
const FACES = 4;

/** Followers that the user has exchanged coins for, and how many of them have come. */
export function FollowerOrderCard({ order }: { order: FollowingBuyOrder }) {
  const { count, currentCount = 0, createTime, showStatus } = order;
  // While nobody has come, the list of heads isn't even read.
  const heads = currentCount ? asList(order.followerHeadList) : [];
  // 7 followers give 3, so four faces and "+3" are shown. With 4 or fewer this is 0 or less: all
  // heads are shown and no number. It is counted from `currentCount`, not from the heads.
  const more = currentCount - FACES;
  return (
    <UIButton style={styles.card} onPress={() => NavigationService.navigate('DeliveredFollowersPage', { data: order })}>
      <View style={styles.row}>
        <Image source={require('@/res/interlock/followers.png')} style={styles.picture} />
        <Text style={styles.title}>
          <Text style={styles.count}>{count}</Text> {I18n.t('interlock.myFollow.follower')}
        </Text>
        <Text style={[styles.state, showStatus === IN_PROGRESS && styles.inProgress]}>
          {I18n.t(states[showStatus] ?? 'interlock.component.alreadyFollow')}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.time}>
          {I18n.t('interlock.component.time')}: {formatDate(createTime, 'DD MMMM YYYY HH:mm')}
        </Text>
        <AvatarRow heads={more > 0 ? heads.slice(0, FACES) : heads} more={more > 0 && `+${more}`} />
      </View>
    </UIButton>
  );
}

/** Keeps its place while nothing is known of it. */
export const FollowerOrderOutline = () => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Outline width={140} height={32} />
    </View>
    <View style={styles.row}>
      <Outline width={160} />
      <Outline width={80} height={26} />
    </View>
  </View>
);

/**
 * `state` is a Text, whose background iOS clips to the round corners only with hidden overflow.
 * `inProgress` follows it in the style array and so replaces its two colours.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  row: { ...Styles.between, gap: 8 },
  picture: { width: 32, height: 32 },
  title: { flex: 1 },
  count: { ...Styles.size_20, fontWeight: '700' },
  state: {
    ...Styles.size_12,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: Colors.green_1E8E5A,
    backgroundColor: '#F8FDFA',
  },
  inProgress: { color: Colors.amber_B26B00, backgroundColor: '#FFFBF2' },
  time: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
});
