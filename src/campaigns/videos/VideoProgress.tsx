/*
 * Puts the steps in order: deposit, review, time online and bonus. It fills the review step itself
 * and leaves the others to their components, which read the state from taskUser. Presses go up to
 * the owner.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { BonusStep } from '../progress/BonusStep';
import { DepositSteps } from '../progress/DepositSteps';
import { ReviewStep } from '../progress/ReviewStep';
import { TipsRow } from '../progress/TipsRow';
import type { WorksProps } from '../progress/WorksProps';
import { CheckStatus } from '../records';
import { OnlineStep } from './OnlineStep';
import { VideoCodeCard } from './VideoCodeCard';
import { VideoStrip } from './VideoStrip';

type Props = WorksProps & { onAdd: () => void; onShowAll: () => void };

/** The steps of a campaign that takes videos on TikTok. The page draws the heading above them. */
export const VideoProgress = observer(function VideoProgress({ taskUser, works, onAdd, onShowAll }: Props) {
  const { list } = works;
  // The code card stands here while the review runs, and in OnlineStep once it has passed, so it
  // is never drawn twice.
  const isOpen = taskUser.qualityCheckStatus === CheckStatus.running;
  // The strip and the add button exclude each other. The length is compared with 0 because &&
  // would hand on a bare 0, which React Native refuses outside a Text.
  return (
    <>
      <DepositSteps taskUser={taskUser} />
      <ReviewStep taskUser={taskUser}>
        {list.length > 0 && <VideoStrip works={list} onPress={onShowAll} />}
        {isOpen && list.length === 0 && (
          <UIButton accessibilityLabel={I18n.t('add')} style={styles.add} onPress={onAdd}>
            <Image source={require('@/res/home/Mission/upload_video.png')} />
          </UIButton>
        )}
        {isOpen && <TipsRow works={list} onPress={onShowAll} />}
        {isOpen && <VideoCodeCard works={works} />}
      </ReviewStep>
      <OnlineStep taskUser={taskUser} works={works} />
      <BonusStep taskUser={taskUser} />
    </>
  );
});

const styles = StyleSheet.create({
  add: { ...Styles.center, width: 68, height: 90, borderRadius: 4, backgroundColor: '#F8F9FA' },
});
