/*
 * Shows up to two remarks on a work in one box: the reason for its rejection and, under a heading,
 * the advice. An empty remark is left out together with its heading, and when both are empty the
 * box goes too. The work's status isn't looked at, so the caller decides which works get a note.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { isEmptyStr } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TaskWork } from '../records';
import { NoteBox } from './NoteBox';

/** Why the brand has rejected a video or link, and its advice, if it has given any. */
export const RejectionNote = ({ work: { failureRemark, modifyRemark } }: { work: TaskWork }) =>
  isEmptyStr(failureRemark) && isEmptyStr(modifyRemark) ? null : (
    <NoteBox>
      {!isEmptyStr(failureRemark) && <Text style={styles.text}>{failureRemark}</Text>}
      {!isEmptyStr(modifyRemark) && (
        <>
          <Text style={styles.heading}>{I18n.t('mission.optimizationTip')}</Text>
          <Text style={styles.text}>{modifyRemark}</Text>
        </>
      )}
    </NoteBox>
  );

const styles = StyleSheet.create({
  heading: { ...Styles.size_12, fontWeight: '700' },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});
