/*
 * Checks footActionOf over the states of a campaign and of a user's part in it. The fixtures build
 * on one another by spreading, each changing only what its case needs, and the table pairs them
 * with the expected text and action. Only the last test passes isClosed as true.
 */
import { ANNOUNCED, CheckStatus, LINKS, type Task, type TaskUser } from '../records';
import { footActionOf } from './footAction';

const { running, passed, failed } = CheckStatus;
/**
 * Four of five places are taken, so a sign-up is still possible; full takes the fifth.
 */
const open = { showStatus: 1, currentUserCount: 4, maxUserCount: 5, type: 2 };
const links = { ...open, type: LINKS };
const full = { ...open, currentUserCount: 5 };
const accepted = { joinCheckStatus: passed, qualityCheckStatus: running, workCount: 3 };
/**
 * 1 accepted and 2 unchecked make the 3 that are due, so videos are complete. Unchecked links
 * don't count as done, which leaves 1 of 3 and keeps the action.
 */
const allHandedIn = { ...accepted, agreeWorkCount: 1, uncheckedWorkCount: 2 };

// A single expected entry means a button without an action; undefined means no button at all.
test.each<[string, Partial<Task>, Partial<TaskUser> | undefined, string[] | undefined]>([
  ['there are places', open, undefined, ['mission.seeData', 'signUp']],
  ['there are none', full, undefined, ['mission.fullQuota']],
  ['it begins later', { ...open, showStatus: ANNOUNCED }, undefined, ['mission.registeNow', 'seeDates']],
  ['the same for who takes part', { ...open, showStatus: ANNOUNCED }, accepted, ['mission.registeNow', 'seeDates']],
  ['the account is looked at', open, { joinCheckStatus: running }, undefined],
  ['the account is refused', open, { joinCheckStatus: failed }, undefined],
  ['videos are missing', full, accepted, ['mission.uploadVideo', 'add']],
  ['all videos are handed in', open, allHandedIn, ['mission.uploadVideo']],
  ['all links are handed in, but can change', links, allHandedIn, ['mission.uploadVideoLink', 'add']],
  ['all links are accepted', links, { ...accepted, agreeWorkCount: 3 }, ['mission.uploadVideoLink']],
  ['the videos have passed', open, { ...accepted, qualityCheckStatus: passed }, ['mission.seeAllVideo', 'showAll']],
  ['the links have failed', links, { ...allHandedIn, qualityCheckStatus: failed }, ['mission.seeVideoLink', 'showAll']],
  ['nothing was handed in', open, { ...accepted, qualityCheckStatus: failed }, undefined],
])('%s', (_, task, taskUser, expected) => {
  // A button without an action can still hold the key with undefined, which the filter drops. The
  // values come in the order of the returned literal, text before action.
  const answer = footActionOf({ task: task as Task, taskUser: taskUser as TaskUser }, false);
  expect(answer && Object.values(answer).filter(Boolean)).toEqual(expected);
});

test('a closed campaign takes nobody, and nothing more', () => {
  const task = open as Task;
  expect(footActionOf({ task }, true)).toEqual({ text: 'mission.taskClosed' });
  // Three works are still due here, yet the closed state wins, because it is tested before the
  // user's part is looked at.
  expect(footActionOf({ task, taskUser: accepted as TaskUser }, true)).toEqual({ text: 'mission.taskClosed' });
});
