/*
 * Draws one row of a request list: the person, their followers and tags, and at the right the
 * button to answer or the outcome. The two are tested apart: status 0 brings the button, and the
 * outcome is whatever the caller found for the status. A `title` on the request puts a heading
 * above the row, so `recentFirst` can mark the start of a group without adding rows to the list.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import type { TextKey } from '@/i18n/Translations';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { BindRequest } from '../records';

/**
 * `text` is a key that the row translates. Without `isRed` it keeps the usual colour.
 */
export type Outcome = { text: TextKey; isRed?: boolean };

type Props = {
  /** The first one of several can have a title above it. */
  request: BindRequest & { title?: string };
  /**
   * Undefined for a status that the caller has no words for, such as 0 in `LeaveRequests`.
   */
  outcome?: Outcome;
  /**
   * Called by the button alone, so a request that has its answer can't open the sheet from here.
   */
  onPress: () => void;
};

/** Who asks, and what became of it, or the way to answer. */
export const RequestRow = ({ request, outcome, onPress }: Props) => (
  <>
    {request.title && (
      <Text style={styles.title} accessibilityRole="header">
        {request.title}
      </Text>
    )}
    <PersonRow
      head={request.userHead}
      name={request.userName}
      style={styles.row}
      right={
        <View style={styles.right}>
          {request.status === 0 && <PillButton title={I18n.t('team.look')} onPress={onPress} />}
          {outcome && <Text style={[styles.outcome, outcome.isRed && styles.red]}>{I18n.t(outcome.text)}</Text>}
        </View>
      }
    >
      <Text style={styles.followers}>{`${shortNumber(request.followers)} ${I18n.t('follower')}`}</Text>
      <TagView key={request.id} tags={request.categoryTagList} />
    </PersonRow>
  </>
);

const styles = StyleSheet.create({
  title: { ...Styles.size_12, paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16, color: Colors.gray_808080 },
  row: { padding: 16, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2, backgroundColor: Colors.white },
  followers: { ...Styles.size_12, color: Colors.gray_808080 },
  right: { maxWidth: '32%' },
  outcome: { ...Styles.size_12, textAlign: 'right' },
  red: { color: Colors.red_FA0C43 },
});
