/*
 * Draws the works as one horizontal row of chips, numbered from 1 by their place in the list. Each
 * work's status picks its mark, and a status that has no mark takes the one for passed. The chips
 * share one handler that isn't told which was pressed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Chip } from '@/ui/buttons/Chip';
import { workMarks } from '../progress/workMarks';
import { CheckStatus, type TaskWork } from '../records';

/** The links that were handed in, each with the sign of its review. */
export const LinkChips = ({ works, onPress }: { works: TaskWork[]; onPress: () => void }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.chips}>
    {works.map(({ id, status }, index) => (
      <Chip
        key={id}
        text={`${I18n.t('mission.link')}${index + 1}`}
        mark={(workMarks[status] ?? workMarks[CheckStatus.passed])?.icon}
        onPress={onPress}
      />
    ))}
  </ScrollView>
);

/**
 * The margin of -7 takes back the padding of 7, so the row needs no more height than its chips
 * while the scroll area reaches 7 points beyond them above and below. Change both together.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: -7 },
  chips: { gap: 8, paddingVertical: 7 },
});
