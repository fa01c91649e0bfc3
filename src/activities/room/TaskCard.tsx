/*
 * Draws the cards of a room's tasks. TaskCard lays out picture, title, text and state and wraps
 * whatever progress it gets as children; TaskProgress is made to be such a child. Both cope with a
 * room that isn't known yet: the card can't be pressed and shows no state, and the progress shows
 * an outline instead of numbers. Neither keeps state, so what they show follows from the props
 * alone.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { isUnderWay, shareOf } from '../roomTasks';

type Props = {
  picture: ImageProps['source'];
  title: string;
  /** Explains the title. */
  help?: ReactNode;
  text: string;
  /**
   * While it is undefined the card is disabled, so `onPress` can't run before there is a room to
   * lead to.
   */
  room?: ActivityRoom;
  isDone: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/** One of the room's three tasks. A press leads to it. */
export const TaskCard = ({ picture, title, help, text, room, isDone, onPress, children }: Props) => (
  <UIButton style={styles.card} disabled={!room} onPress={onPress}>
    <View style={styles.head}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.words}>
        <View style={Styles.row}>
          <Text style={styles.title}>{title}</Text>
          {help}
        </View>
        <Text style={styles.text}>{text}</Text>
      </View>
      {room && <State isDone={isDone} isOver={!isUnderWay(room)} />}
      <Image source={require('@/res/my/info_arrow.png')} />
    </View>
    {children}
  </UIButton>
);

/**
 * A done task stays "completed" even after the room is over, because `isDone` is asked first. An
 * undone task in a room that is still under way gives `false`, which React draws as nothing.
 */
function State({ isDone, isOver }: { isDone: boolean; isOver: boolean }) {
  if (isDone) return <Text style={[styles.state, styles.done]}>{I18n.t('completed')}</Text>;
  return isOver && <Text style={styles.state}>{I18n.t('fail')}</Text>;
}

type CountProps = {
  name: string;
  /**
   * Undefined means unknown and brings the outline; 0 is a known value and is shown as such. The
   * bar is drawn in both cases, since shareOf gives 0 for an undefined value.
   */
  value?: number | string;
  /**
   * Goes into shareOf as a number: a value of 1 with a target of 3 gives "0.333", cut to 0.33. A
   * target that is missing or not above 0 leaves the bar empty.
   */
  target?: number | string;
  /**
   * Replaces `value` in the text alone. The bar still reckons with `value`, so formatted money can
   * be shown without spoiling the share.
   */
  valueText?: string;
  targetText?: string;
};

/** How much of a task's target is reached. */
export const TaskProgress = ({ name, value, target, valueText, targetText }: CountProps) => (
  <View style={styles.progress}>
    <View style={Styles.between}>
      <Text style={styles.text}>{name}</Text>
      {value === undefined ? (
        <Outline width={72} />
      ) : (
        <Text style={styles.text}>
          <Text style={styles.value}>{valueText ?? value}</Text>/{targetText ?? target}
        </Text>
      )}
    </View>
    <ProgressBar share={shareOf(value, target)} colors={['#EAEAEA', '#505050']} style={styles.track} />
  </View>
);

/**
 * State puts `done` after `state` in its style array, so the green there wins over the red.
 */
const styles = StyleSheet.create({
  card: Styles.card,
  head: { ...Styles.row, gap: 10 },
  picture: { width: 40, height: 40 },
  words: { flex: 1, gap: 2 },
  title: { flexShrink: 1, fontWeight: '600' },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
  state: { ...Styles.size_12, fontWeight: '500', color: Colors.red_FA0C43 },
  done: { color: '#19B37B' },
  progress: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: Colors.gray_F9F9F9 },
  value: { fontWeight: '600', color: Colors.black_1A1A1A },
  track: { backgroundColor: Colors.white },
});
