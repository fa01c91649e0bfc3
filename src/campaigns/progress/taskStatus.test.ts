/*
 * Checks how the four checks of a campaign, from the account to the award, become one status with
 * its title, and whose remark explains a failure.
 */
import type { TaskUser } from '../records';
import { failureReason, getTaskStatusText } from './taskStatus';

/**
 * Takes the checks in their order and leaves the later ones undefined when fewer are given. The
 * cast covers the fields that these tests don't need.
 */
const fromAccountToAward = (...checks: number[]) => {
  const [joinCheckStatus, qualityCheckStatus, onlineCheckStatus, awardCheckStatus] = checks;
  return { joinCheckStatus, qualityCheckStatus, onlineCheckStatus, awardCheckStatus, workCount: 2 } as TaskUser;
};

// A row holds the checks, the counts, the status and the title. In the checks 0 is running, 1
// passed and 2 failed. Two works are asked for, so 1 agreed and 0 unchecked leave one missing,
// while 1 and 1 make up both; counts that are absent add nothing.
test.each([
  ['the account is looked at', [0], {}, 1, 'mission.reviewAccount'],
  ['the account is refused', [2], {}, 2, 'mission.reviewAccountFailed'],
  ['a video is missing', [1, 0], { agreeWorkCount: 1, uncheckedWorkCount: 0 }, 3, 'mission.needUploadVideo'],
  ['nothing is counted yet', [1, 0], {}, 3, 'mission.needUploadVideo'],
  ['all videos are handed in', [1, 0], { agreeWorkCount: 1, uncheckedWorkCount: 1 }, 4, 'mission.videoUnderReview'],
  ['the videos are refused, whatever follows', [1, 2, 1, 1], {}, 0, 'mission.joinCampaignFailed'],
  ['the videos stay online', [1, 1, 0], {}, 5, 'mission.videoBeVerify'],
  ['the bonus is on its way', [1, 1, 1, 0], {}, 6, 'mission.bonusProcessing'],
  ['the bonus is paid', [1, 1, 1, 1], {}, 7, 'success'],
  ['an unknown step', [9], {}, 0, 'mission.joinCampaignFailed'],
])('%s', (_, checks, counts, status, title) => {
  expect(getTaskStatusText({ ...fromAccountToAward(...checks), ...counts })).toEqual({ status, title });
});

test('whoever looked last says why somebody has failed', () => {
  // All remarks are set each time, so the result shows which one was picked rather than which one
  // was there. After 1, 2, 2 both the videos and the online check have failed, and the later one
  // gives the reason.
  const remarks = { joinCheckRemark: 'account', qualityCheckRemark: 'videos', onlineCheckRemark: 'deleted' };
  const reasonAfter = (...checks: number[]) => failureReason({ ...fromAccountToAward(...checks), ...remarks });
  expect(reasonAfter(2, 0, 0)).toBe('account');
  expect(reasonAfter(1, 2, 0)).toBe('videos');
  expect(reasonAfter(1, 2, 2)).toBe('deleted');
});
