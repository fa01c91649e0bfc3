/*
 * Draws a follow from the side of the one who is followed, with the record's B fields. The status
 * is looked up in `states`, and pressing the resulting line passes the record to `onPress`.
 */
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { type FollowingRecord, RelationState } from '../records';
import { canReport } from './deadlines';
import { RelationCard } from './RelationCard';

const states: Record<number, { text: TextKey; icon?: number }> = {
  [RelationState.followed]: { text: 'interlock.component.unFollow' },
  [RelationState.reported]: { text: 'interlock.component.followVerify' },
  [RelationState.answered]: { text: 'interlock.component.waitFollow' },
  [RelationState.failed]: { text: 'fail', icon: require('@/res/nav/question.png') },
};

type Props = { follower: FollowingRecord; onPress: (follower: FollowingRecord) => void };

/** Somebody who follows the user. */
export function FollowerCard({ follower, onPress }: Props) {
  const { status, buserHead, buserName, btiktokUserName } = follower;
  // A follow that stands has a line only while it can still be reported; after that the card shows
  // just the person. A status that `states` doesn't list gives no line either.
  const state = status !== RelationState.followed || canReport(follower) ? states[status] : undefined;
  return (
    <RelationCard
      head={buserHead}
      name={buserName}
      tiktok={btiktokUserName}
      state={state && { ...state, text: I18n.t(state.text), onPress: () => onPress(follower) }}
    />
  );
}
