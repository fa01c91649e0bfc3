/*
 * Chooses one of four cards by what is known of the room: outlines before the first answer, one
 * card each for won and lost, and one for a room that is running or done. The last holds the
 * prize, the countdown and the button that hands the room to `askForPrize`. The end of the time is
 * only passed on through `onEnd`; the card changes when the parent supplies data with another
 * status.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type ActivityRoom, RoomStatus } from '../records';
import type { RoomData } from '../rememberRoom';
import { openTasks } from '../roomTasks';
import { askForPrize } from './askForPrize';
import { Countdown } from './Countdown';
import { Tag } from './Tag';

type Props = {
  /** Unknown until the server answers. */
  data?: RoomData;
  /** The time is over. */
  onEnd: () => void;
};

/** What the room is about: the prize to win, or how it has ended. */
export function PrizeCard({ data, onEnd }: Props) {
  // The first outline is as high as the prize's line, 44, so that the amount takes its place
  // without a jump.
  if (!data)
    return (
      <Card>
        <Outline width={200} height={44} />
        <Outline width={160} height={22} />
        <Outline width="100%" height={44} />
      </Card>
    );
  // Without `endsAt` there is no countdown, and then `onEnd` isn't called either.
  const { room, endsAt } = data;
  if (room.status === RoomStatus.won) return <Won room={room} />;
  // Has to come before the common card, which would otherwise offer the button for a room that is
  // lost.
  if (room.status === RoomStatus.lost) return <Lost />;
  return (
    <Card>
      <Text style={styles.prize}>{moneyText(room.level?.award ?? room.award)}</Text>
      {endsAt && <Countdown endsAt={endsAt} onEnd={onEnd} />}
      {openTasks(room).length === 0 && <Text style={styles.text}>{I18n.t('active.detail.canWithdraw')}</Text>}
      <MainButton title="Withdraw" outlined style={styles.button} onPress={() => askForPrize(room)} />
    </Card>
  );
}

/**
 * The amount is compared with undefined, so a payment of 0 is still shown, and only an unknown one
 * is left out.
 */
const Won = ({ room }: { room: ActivityRoom }) => (
  <Card>
    <Image source={require('@/res/activity/won.png')} />
    <Text style={styles.text}>{I18n.t('active.detail.successful')}</Text>
    {room.actualAward !== undefined && <Text style={styles.prize}>{moneyText(room.actualAward)}</Text>}
    <MainButton
      title={I18n.t('active.detail.checkBalance')}
      outlined
      style={styles.button}
      onPress={() => NavigationService.navigate('LedgerPage')}
    />
  </Card>
);

const Lost = () => (
  <Card>
    <Image source={require('@/res/activity/lost.png')} />
    <Tag text={I18n.t('active.detail.isEnd')} />
    <Text style={styles.text}>{I18n.t('active.detail.timeOut')}</Text>
  </Card>
);

/**
 * The common frame of all four cases, which keeps their padding and alignment equal when one
 * replaces another.
 */
const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: { ...Styles.card, alignItems: 'center', padding: 16 },
  prize: { fontSize: 36, lineHeight: 44, fontWeight: '800', textAlign: 'center', color: Colors.red_FA0C43 },
  text: { ...Styles.size_14, lineHeight: 20, textAlign: 'center', color: Colors.gray_666 },
  button: { alignSelf: 'stretch' },
});
