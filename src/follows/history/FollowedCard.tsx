/*
 * Draws a follow from the follower's side: the record's A fields, a line on how the follow stands,
 * and one button. The status picks the line, and a follow that simply stands has none. The button
 * hands the whole record to `onPress`, so the caller decides what it leads to.
 */
import { I18n } from '@/app/I18n';
import { PillButton } from '@/ui/buttons/PillButton';
import { type FollowingRecord, RelationState } from '../records';
import { timeToAnswer } from './deadlines';
import { RelationCard } from './RelationCard';

type Props = {
  followed: FollowingRecord;
  /** Asks why the follow has failed. */
  onExplain: () => void;
  onPress: (followed: FollowingRecord) => void;
};

/** Somebody whom the user follows. Who says that they don't has to be answered in time. */
export function FollowedCard({ followed, onExplain, onPress }: Props) {
  const { status, auserHead, auserName, atiktokUserName } = followed;
  const isReported = status === RelationState.reported;
  const hasFailed = status === RelationState.failed;
  const state = () => {
    // Worked out on each render, and nothing here makes it tick.
    if (isReported) return { text: timeToAnswer(followed), icon: require('@/res/interlock/clock.png') };
    // A failed follow disables the button below, so this line takes the press instead.
    if (hasFailed) return { text: I18n.t('fail'), icon: require('@/res/nav/question.png'), onPress: onExplain };
    return status === RelationState.answered ? { text: I18n.t('interlock.component.waitVerify') } : undefined;
  };
  return (
    <RelationCard
      head={auserHead}
      name={auserName}
      tiktok={atiktokUserName}
      state={state()}
      button={
        <PillButton
          title={I18n.t(isReported ? 'interlock.component.process' : 'interlock.component.tiktokHim')}
          outlined={!isReported}
          disabled={hasFailed}
          onPress={() => onPress(followed)}
        />
      }
    />
  );
}
