import type { ReactNode } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  icon: ImageProps['source'];
  title: string;
  /** When it was, or from when to when it is. */
  time?: string;
  /** The step that the creator is at. The others are grey. */
  isCurrent?: boolean;
  /** No line leads on from it. */
  isLast?: boolean;
  /** What belongs to the step, below its title. */
  children?: ReactNode;
};

/** A step on the way to the bonus. Its line reaches the next one's icon, however high the step is. */
export const Step = ({ icon, title, time, isCurrent, isLast, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.track}>
      <Image source={icon} style={styles.icon} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.body}>
      <View style={styles.words}>
        <Text style={isCurrent ? styles.current : styles.title}>{title}</Text>
        {time ? <Text style={[styles.time, isCurrent && Styles.size_12]}>{time}</Text> : null}
      </View>
      {children}
    </View>
  </View>
);

const ICON = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 16 },
  track: { alignItems: 'center', width: ICON },
  icon: { width: ICON, height: ICON },
  line: { flex: 1, width: 2, minHeight: 28, backgroundColor: '#ECECEC' },
  body: { flex: 1, gap: 10, paddingBottom: 20 },
  words: { justifyContent: 'center', gap: 2, minHeight: ICON },
  title: { ...Styles.size_12, fontWeight: '500', color: Colors.gray_808080 },
  current: { fontWeight: '500' },
  time: { ...Styles.size_10, color: Colors.gray_808080 },
});
