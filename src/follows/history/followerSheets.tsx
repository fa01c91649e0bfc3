/*
 * Opens the sheet that fits a follower's status and sends what the user decides there. A report
 * and an answer both go through `tell`, which gives tellAboutFollow the message along with a way
 * to look whether it has arrived. A failed follow only gets its reasons explained.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { FollowApi } from '../FollowApi';
import { type FollowingRecord, RelationState } from '../records';
import { canReport } from './deadlines';
import { FollowBackSheet } from './FollowBackSheet';
import { tellAboutFollow } from './tellAboutFollow';

/**
 * Leads on from a follower's state: who has left can be reported, and who says that they are back is believed or not.
 * `success` says that the server knows it.
 */
export function openFollower(follower: FollowingRecord, page: Page, success = I18n.t('success')) {
  const { id: followingId, status } = follower;
  const title = I18n.t('interlock.component.unFollow');
  // `state` is the status that the record should have once the message has arrived. The content
  // pairs the old status with the new one: a report gives [1, 2], an answer that is believed [3,
  // 1], one that isn't [3, 2].
  const tell = (state: number, send: () => Promise<unknown>) =>
    tellAboutFollow(follower, page, {
      content: [status, state],
      send,
      hasArrived: () => hasState(follower, state),
      success,
    });
  const report = () => tell(RelationState.reported, () => FollowApi.reportUnfollow({ followingId }));
  const answer = (checkStatus: boolean) =>
    tell(checkStatus ? RelationState.followed : RelationState.reported, () =>
      FollowApi.answerFollowBack({ checkStatus, followingId }),
    );

  // At most one of these four conditions holds, since canReport demands the status `followed`. A
  // follow that stands but can no longer be reported opens nothing.
  if (canReport(follower))
    showAlert({
      title,
      text: I18n.t('interlock.myFollow.overDays'),
      textStyle: styles.list,
      buttons: [{ title: I18n.t('interlock.myFollow.feedback'), onPress: report }],
    });
  if (status === RelationState.reported)
    showAlert({ title, text: I18n.t('interlock.myFollow.cancelBind'), buttons: [{ title: I18n.t('confirm') }] });
  if (status === RelationState.answered) PageOverlay.show(<FollowBackSheet follower={follower} onAnswer={answer} />);
  if (status === RelationState.failed) showReasons('interlock.myFollow.failedDesc1');
}

/**
 * Looks among the first 100 follows for this one with the expected status. One that is further
 * down, or that has moved on to another status, counts as not arrived. If the request fails, so
 * does this.
 */
async function hasState({ id }: FollowingRecord, state: number) {
  const { list } = await FollowApi.listFollows({ page: 1, limit: 100, type: 1, sort: 1 });
  return list.some((follow) => follow.id === id && follow.status === state);
}

/** Says why follows fail, to the one who was followed or to the one who followed. */
export const showReasons = (reasons: TextKey) =>
  showAlert({ title: I18n.t('interlock.myFollow.failed'), text: I18n.t(reasons), textStyle: styles.list });

const styles = StyleSheet.create({
  list: { textAlign: 'left' },
});
