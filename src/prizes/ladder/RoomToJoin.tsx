/*
 * Draws one recommended room as a card: its owner and follower count beside a button, and below
 * them a bar filled to the share that recommendationOf gives. It holds no state and checks nothing
 * about the room. Pressing the button only calls onAccept, so the page that renders the card
 * decides whether the room can be joined.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { atName } from '@/app/tools/texts';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RecommendedRoom } from '../records';
import { recommendationOf } from './recommendationOf';

/**
 * onAccept gets no argument: the caller has to bind the room to it, as RoomsToJoinPage does for
 * each item.
 */
type Props = { room: RecommendedRoom; onAccept: () => void };

/** Another creator's room, and how much there is to say for it. */
export const RoomToJoin = ({ room, onAccept }: Props) => (
  <View style={styles.card}>
    <PersonRow
      head={room.userHead}
      name={atName(room.tiktokUserName)}
      right={<PillButton title={I18n.t('active.activeList.accept')} onPress={onAccept} />}
    >
      <Text style={styles.text}>{`${shortNumber(room.followers)} ${I18n.t('active.followers')}`}</Text>
    </PersonRow>
    <View style={styles.score}>
      <Text style={styles.text}>{I18n.t('active.activeList.progress')}</Text>
      <ProgressBar share={recommendationOf(room)} style={styles.bar} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...Styles.card, marginHorizontal: 12, marginBottom: 8 },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
  score: { ...Styles.row, gap: 10 },
  bar: { flex: 1, height: 6 },
});
