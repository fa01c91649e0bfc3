/*
 * Checks which sentence each refusal code gives, and that codes 633 and 635 read differently
 * depending on the user.
 */
import { RequestFailure } from '@/app/http/RequestFailure';
import { UserModel } from '@/app/session/UserModel';
import { joinRefusal } from './joinRefusal';

test.each([
  [637, {}, 'The current team has reached the maximum number of members'],
  [633, {}, 'You cannot enter your own team member invitation code'],
  [633, { partnerStatus: true }, 'You cannot enter your own Tollan invitation code'],
  [635, {}, 'The invitation code is not available'],
  [635, { upperUserId: 2 }, 'You have already joined another team.'],
  [500, {}, 'Failed to join the team（500）'],
])('refusal %i reads, for %j: %s', async (code, user, text) => {
  // `joinRefusal` gets only the failure, so the user must be saved before it is called.
  await UserModel.saveUserInfo(user);
  expect(joinRefusal(new RequestFailure(code, ''))).toBe(text);
});
