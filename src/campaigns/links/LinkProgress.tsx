/*
 * Puts the steps of a campaign in order: deposit, review, bonus. What was handed in and the ways
 * to add more sit inside the review step. The quality check's status and the number of works
 * decide which of them show, and presses are passed up to the parent, which opens the sheets.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { BonusStep } from '../progress/BonusStep';
import { DepositSteps } from '../progress/DepositSteps';
import { ReviewStep } from '../progress/ReviewStep';
import { TipsRow } from '../progress/TipsRow';
import type { WorksProps } from '../progress/WorksProps';
import { CheckStatus } from '../records';
import { LinkChips } from './LinkChips';

type Props = WorksProps & { onAdd: () => void; onShowAll: () => void };

/** The steps of a campaign that takes links to videos on a drive. The page draws the heading above them. */
export const LinkProgress = observer(function LinkProgress({ taskUser, works: { list }, onAdd, onShowAll }: Props) {
  // While the check is running, an empty list gets the tips and the add button, and a list with
  // works gets its chips and the tips. Afterwards only the chips are left, if there are any. The
  // lengths are compared so that each condition gives a boolean: a bare 0 would be rendered, and
  // React Native fails on a number outside a Text.
  const isOpen = taskUser.qualityCheckStatus === CheckStatus.running;
  return (
    <>
      <DepositSteps taskUser={taskUser} />
      <ReviewStep taskUser={taskUser}>
        {list.length > 0 && <LinkChips works={list} onPress={onShowAll} />}
        {isOpen && <TipsRow works={list} onPress={onAdd} />}
        {isOpen && list.length === 0 && (
          <UIButtonWithImage
            source={require('@/res/home/Mission/missionup.png')}
            label={I18n.t('mission.uploadVideoLink')}
            btnStyle={styles.add}
            onPress={onAdd}
          />
        )}
      </ReviewStep>
      <BonusStep taskUser={taskUser} />
    </>
  );
});

const styles = StyleSheet.create({
  add: { alignSelf: 'flex-start', width: 44, height: 44, borderRadius: 4, backgroundColor: Colors.gray_F6F5FA },
});
