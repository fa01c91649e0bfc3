/*
 * Lists the videos handed in, each with the mark of its status, a note under a rejected one and a
 * delete button on one whose check still runs. The button for more stands at the foot while the
 * review of the whole sign-up runs. Adding and deleting are left to the callbacks.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { sumOf } from '@/app/tools/money';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Sheet } from '@/ui/overlays/Sheet';
import { RejectionNote } from '../progress/RejectionNote';
import type { Works } from '../progress/Works';
import { workMarks } from '../progress/workMarks';
import { CheckStatus, type TaskUser, type TaskWork } from '../records';
import { WorkRow } from './WorkRow';

type Props = {
  taskUser: TaskUser;
  works: Works;
  onAdd: () => void;
  /**
   * Called straight from the press, so asking the user first is up to the owner.
   */
  onDelete: (work: TaskWork) => void;
};

/** The videos that were handed in, and what the brand says of them. */
export const VideoHistory = observer(function VideoHistory({ taskUser, works, onAdd, onDelete }: Props) {
  const { workCount, agreeWorkCount, uncheckedWorkCount, qualityCheckStatus } = taskUser;
  // Rejected videos leave their place free, unchecked ones hold it: of 5 wanted, 2 agreed and 1
  // unchecked leave 2 missing. A surplus counts as 0, which disables the button.
  const missing = Math.max(0, workCount - sumOf(agreeWorkCount, uncheckedWorkCount));
  const addButton = (
    <MainButton
      icon={require('@/res/home/Mission/tiktokadd.png')}
      title={`${missing} ${I18n.t('mission.moreWork')}`}
      disabled={missing === 0}
      onPress={onAdd}
    />
  );
  return (
    <Sheet title={I18n.t('mission.seeUploadVideo')} foot={qualityCheckStatus === CheckStatus.running && addButton}>
      {works.list.map((work) => (
        <WorkRow
          key={work.id}
          work={work}
          mark={workMarks[work.status]}
          button={work.status === CheckStatus.running && renderDelete(() => onDelete(work))}
        >
          {work.status === CheckStatus.failed && <RejectionNote work={work} />}
        </WorkRow>
      ))}
    </Sheet>
  );
});

const renderDelete = (onPress: () => void) => (
  <UIButtonWithImage
    source={require('@/res/home/Mission/missionDel.png')}
    label={I18n.t('delete')}
    btnStyle={styles.delete}
    onPress={onPress}
  />
);

/**
 * The padding widens the area to press, and the equal negative margin keeps the row from growing
 * with it.
 */
const styles = StyleSheet.create({
  delete: { margin: -11, padding: 11 },
});
