/*
 * Draws one work as a row: the cover, beside it the caption with the mark and button under it, and
 * below both whatever the caller passes as children. It keeps no state, and the optional parts
 * leave no element behind when they are absent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { MarkLine } from '../progress/MarkLine';
import type { Mark } from '../progress/workMarks';
import type { NewTaskWork } from '../records';

type Props = {
  /**
   * Only the cover and the description are read here. How far the work is comes from `mark` alone.
   */
  work: NewTaskWork;
  /** How far it is. */
  mark?: Mark;
  /** Stands beside the mark. */
  button?: ReactNode;
  /** Why it is no further, below all this. */
  children?: ReactNode;
};

/** A video that was handed in. */
export const WorkRow = ({ work, mark, button, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.video}>
      <Picture url={work.img} askWidth={180} style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.caption} numberOfLines={3}>
          {work.description}
        </Text>
        <View style={styles.state}>
          {mark && <MarkLine mark={mark} />}
          {button}
        </View>
      </View>
    </View>
    {children}
  </View>
);

/**
 * The row stretches `words` to at least the cover's height of 80, so `space-between` holds the
 * caption at the top and the state at the bottom.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 12, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  video: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 80, borderRadius: 4 },
  words: { flex: 1, justifyContent: 'space-between', gap: 6 },
  caption: { ...Styles.size_12, color: Colors.gray_808080 },
  state: { ...Styles.between, gap: 12 },
});
