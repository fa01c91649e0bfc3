/*
 * Draws an entry of the ladder as one card to press: the prize on a picture, the target below it,
 * and a bar while the user's room is running. The level's status, the room and the lock decide
 * together what shows, and NextStep gets the same entry so that its label and lock agree with the
 * card. A closed level can't be pressed, while a locked one still can.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText, targetText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { OPEN_LEVEL, RoomStatus } from '../records';
import type { LadderEntry } from './ladder';

type Props = {
  entry: LadderEntry;
  /** Whether this is where the user goes on. */
  isNext?: boolean;
  /**
   * Is called for locked levels too, so the caller has to be ready for them.
   */
  onPress: () => void;
};

/** A level of the ladder: its prize, what it takes, and how far the user is. */
export function LevelCard({ entry, isNext, onPress }: Props) {
  // The two kinds of lock look different: 'for now' shows the lock in place of the button's text,
  // 'for good' also lays the veil over the picture. A running room feeds the bar, where a
  // withdrawPct of 45 becomes a share of 0.45 and a missing one 0.
  const { level, room, locked } = entry;
  const prize = moneyText(level.award);
  // Any status but OPEN_LEVEL counts as closed. The card is then disabled and veiled, and NextStep
  // is left out.
  const isClosed = level.status !== OPEN_LEVEL;
  // Without a room, or with a status that has no entry in tags, this is undefined and no tag is
  // drawn.
  const tag = room && tags[room.status];
  return (
    <UIButton style={[styles.card, isNext && styles.next]} disabled={isClosed} onPress={onPress}>
      <PictureCard picture={require('@/res/activity/mission_bg.png')} style={styles.picture}>
        <Text style={styles.get}>{I18n.t('active.component.getIn')}</Text>
        <Text style={styles.prize}>{prize}</Text>
        {tag && <Text style={styles.tag}>{I18n.t(tag)}</Text>}
        {(isClosed || locked === 'for good') && <View style={styles.veil} />}
      </PictureCard>
      <View style={styles.foot}>
        <Text style={styles.text}>
          {tidy(I18n.t('active.component.getReward', { gmv: targetText(level.targetGmv), price: prize }))}
        </Text>
        {!isClosed && <NextStep {...entry} />}
      </View>
      {room?.status === RoomStatus.running && (
        <ProgressBar share={Number(room.withdrawPct ?? 0) / 100} style={styles.progress} />
      )}
    </UIButton>
  );
}

/** Some languages have a blank too many there. */
const tidy = (text: string) => text.replace(/(\s) +/g, '$1').replace(' ,', ',');

/**
 * A room that is done still reads as in progress; won is the one with a text of its own. A new
 * status shows no tag until it is added here.
 */
const tags: Record<number, TextKey> = {
  [RoomStatus.running]: 'active.component.inProgress',
  [RoomStatus.done]: 'active.component.inProgress',
  [RoomStatus.won]: 'active.component.giftReceived',
};

/** Looks like a button. The whole card is one. */
const NextStep = ({ room, locked }: LadderEntry) => (
  <View style={[styles.button, room && styles.outlined, locked && styles.faded]}>
    {locked ? (
      <Image source={require('@/res/activity/lock.png')} />
    ) : (
      <Text style={[styles.buttonText, room && styles.outlinedText]}>
        {I18n.t(room ? 'active.component.detail' : 'active.component.next')}
      </Text>
    )}
  </View>
);

/**
 * The card's hidden overflow cuts picture, veil and tag to its round corners. The veil is the last
 * child of the picture and so covers prize and tag, but not the foot. Applied after button,
 * outlined changes just the background, and the red border stays to give the outline.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
  next: { borderWidth: 3, borderColor: '#FFC24B' },
  picture: { justifyContent: 'center', aspectRatio: 343 / 120, paddingLeft: 16 },
  get: { color: Colors.white },
  prize: { fontSize: 34, lineHeight: 42, fontWeight: '800', color: Colors.white },
  tag: {
    ...Styles.size_12,
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 12,
    fontWeight: '500',
    color: Colors.red_FA0C43,
    backgroundColor: Colors.red_fff2f2,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  foot: { ...Styles.between, gap: 12, padding: 12 },
  progress: { height: 6, marginHorizontal: 12, marginBottom: 12 },
  text: { flex: 1, lineHeight: 20, color: Colors.gray_666 },
  button: {
    ...Styles.center,
    minWidth: 84,
    minHeight: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.red_FA0C43,
    borderRadius: 18,
    backgroundColor: Colors.red_FA0C43,
  },
  outlined: { backgroundColor: Colors.white },
  faded: { opacity: 0.3 },
  buttonText: { fontWeight: '600', color: Colors.white },
  outlinedText: { color: Colors.red_FA0C43 },
});
