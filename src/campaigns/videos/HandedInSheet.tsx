/*
 * Shows the outcome of handing in videos as one sheet. Refused ones come first, each with a note
 * of the terms it fails, and accepted ones follow with a mark alone.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { formatSeconds } from '../formatSeconds';
import { NoteBox } from '../progress/NoteBox';
import type { Mark } from '../progress/workMarks';
import type { TaskCondition } from '../records';
import type { HandedIn } from './handInVideos';
import { WorkRow } from './WorkRow';

const accepted: Mark = { icon: require('@/res/home/Mission/missionOk.png'), text: 'mission.uploadSuccess' };
const refused: Mark = { icon: require('@/res/home/Mission/missionFail.png'), text: 'mission.verifyFailed' };

/** Which videos the brand will look at, and which fail the campaign's terms. */
export const HandedInSheet = ({ result }: { result: HandedIn }) => (
  <Sheet title={I18n.t('mission.verifyResult')}>
    {result.refused.map(({ work, conditionList }) => (
      <WorkRow key={work.video} work={work} mark={refused}>
        <NoteBox>{conditionList.map(renderTerm)}</NoteBox>
      </WorkRow>
    ))}
    {result.accepted.map((work) => (
      <WorkRow key={work.video} work={work} mark={accepted} />
    ))}
  </Sheet>
);

/** What a video lacks. Only words and length are checked at once. */
function renderTerm({ type, valueStr, valueInt = 0 }: TaskCondition) {
  // Type 201 shows its valueStr as it stands, while 202 puts valueInt through formatSeconds behind
  // a ≥. Any other type adds no line to the note.
  if (type === 201) return renderLack('mission.noCaption', valueStr);
  if (type === 202) return renderLack('mission.noEligible', `≥${formatSeconds(valueInt)}`);
  return null;
}

/**
 * The key serves the list that map builds in the NoteBox. It is unique as long as a video has no
 * more than one condition of each type.
 */
const renderLack = (text: TextKey, value?: string) => (
  <Text key={text} style={Styles.size_12}>
    {I18n.t(text)}：<Text style={styles.value}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  value: { ...Styles.size_12, fontWeight: '700' },
});
