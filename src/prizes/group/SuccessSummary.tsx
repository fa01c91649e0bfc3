/*
 * Draws a panel with the number of successes out of those wanted, a bar for the share, and a row
 * of the winners' pictures followed by blank ones for the open places. Room and heads may come at
 * different times, and an outline stands in for the number until both are there. The bar and the
 * row are drawn from the start, with 0 and no pictures.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { sumOf } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { AvatarRow } from '@/ui/display/AvatarRow';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { shareOf } from '../roomTasks';

/** Unknown until the server answers. */
type Props = {
  room?: ActivityRoom;
  /** The pictures of those who have succeeded, among the members that are listed at first. */
  heads?: string[];
};

/** How many members have succeeded, and how many places are still open. */
export function SuccessSummary({ room, heads }: Props) {
  // While this is 0, the number stands without a total and no blank pictures are drawn.
  const wanted = room?.level?.inviteUserCount ?? 0;
  // The greater one counts. With 2 in the room and 3 heads it is 3; with 30 in the room and 20
  // heads from the first page it is 30.
  const succeeded = Math.max(sumOf(room?.totalGmvLowerUserCount), heads?.length ?? 0); // the room can be a little behind
  // With 5 wanted and 3 succeeded, 2 places are open. With 6 succeeded the difference would be -1
  // and is raised to 0.
  const openPlaces = Math.max(0, wanted - succeeded);
  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <Text style={styles.title}>{I18n.t('active.team.isSuccess')}</Text>
        {room && heads ? (
          <Text style={styles.wanted}>
            <Text style={styles.count}>{succeeded}</Text>
            {wanted > 0 && `/${wanted}`}
          </Text>
        ) : (
          <Outline width={32} />
        )}
      </View>
      <ProgressBar share={shareOf(succeeded, wanted)} />
      <View style={styles.people}>
        <AvatarRow heads={heads ?? []} size={SIZE} />
        {Array.from({ length: openPlaces }, (_, index) => (
          <Image
            key={index}
            source={require('@/res/activity/avatar.png')}
            style={index + succeeded > 0 && styles.overlapping}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. The component reads it
 * later, when it renders.
 */
const SIZE = 36;

/**
 * The style overlapping draws a blank picture 8 over its neighbour. The first one goes without it
 * when nobody has succeeded, or the row's hidden overflow would cut off its left edge.
 */
const styles = StyleSheet.create({
  panel: { gap: 10, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  line: { ...Styles.between, minHeight: 22 },
  title: { flexShrink: 1, fontWeight: '600' },
  wanted: { color: Colors.gray_808080 },
  count: { ...Styles.size_18, fontWeight: '700', color: Colors.red_FA0C43 },
  people: { flexDirection: 'row', minHeight: SIZE, overflow: 'hidden' },
  overlapping: { marginLeft: -8 },
});
