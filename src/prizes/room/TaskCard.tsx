/*
 * Draws a task's head from its entry in tasks, with the caller's progress view below it. The same
 * entry supplies the text and the page that a press opens, so a new task needs no change here.
 * Until the room is known the card is disabled and shows no state, though about is already called,
 * with undefined.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { isDone, isUnderWay, type TaskName } from '../roomTasks';
import { tasks } from '../tasks';

type Props = {
  name: TaskName;
  /** Unknown until the server answers. */
  room?: ActivityRoom;
  /** How far it is. */
  children?: ReactNode;
};

/** One of the room's tasks. A press leads to it. */
export function TaskCard({ name, room, children }: Props) {
  const { picture, title, about, open } = tasks[name];
  return (
    <PressableCard style={styles.card} disabled={!room} onPress={() => room && open(room)}>
      <CardFace style={styles.head} disabled={!room}>
        <Image source={picture} style={styles.picture} />
        <View style={styles.words}>
          <Text style={styles.title}>{I18n.t(title)}</Text>
          <Text style={styles.text}>{about(room)}</Text>
        </View>
        {room && <State isDone={isDone[name](room)} isOver={!isUnderWay(room)} />}
        <Image source={require('@/res/my/info_arrow.png')} />
      </CardFace>
      {children}
    </PressableCard>
  );
}

/**
 * The isDone prop is a plain boolean and hides the imported record of the same name in here.
 */
function State({ isDone, isOver }: { isDone: boolean; isOver: boolean }) {
  // Done is asked first, so a finished task still reads as completed after the room has ended.
  if (isDone) return <Text style={[styles.state, styles.done]}>{I18n.t('completed')}</Text>;
  // An open task in a running room gives false, which React draws as nothing.
  return isOver && <Text style={styles.state}>{I18n.t('fail')}</Text>;
}

const styles = StyleSheet.create({
  card: Styles.card,
  head: { ...Styles.row, gap: 10 },
  picture: { width: 40, height: 40 },
  words: { flex: 1, gap: 2 },
  title: { fontWeight: '600' },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
  state: { ...Styles.size_12, fontWeight: '500', color: Colors.red_FA0C43 },
  done: { color: Colors.green_1E8E5A },
});
