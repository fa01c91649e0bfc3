/*
 * Checks that `askToLeave` stops a member who joined less than three days ago and lets others go
 * on, even when the joining time is empty or the request fails.
 */
import dayjs from 'dayjs';
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { IncomeApi } from '@/income/IncomeApi';
import type { TeamUserInfo } from '@/income/records';
import type { UpperUserInfo } from '@/team/records';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { askToLeave } from './leaveTeam';

const leader = { userName: 'Rina' } as UpperUserInfo;
const minutesAgo = (minutes: number) => dayjs().subtract(minutes, 'minute').format('DD/MM/YYYY HH:mm:ss');
/**
 * Three days in minutes, 4320. The cases lie on both sides of it: 4260 must stay, 4321 may leave.
 */
const DAYS = 3 * 24 * 60;

test.each([
  [minutesAgo(DAYS - 60), 'must stay'],
  [minutesAgo(DAYS + 1), 'may leave'],
  ['', 'may leave'],
  [undefined, 'may leave'],
])('who joined at %p %s', async (bindTime, outcome) => {
  const answer =
    bindTime === undefined
      ? Promise.reject(new RequestFailure(NO_ANSWER, ''))
      : Promise.resolve({ bindTime } as TeamUserInfo);
  jest.spyOn(IncomeApi, 'getFigures').mockReturnValue(answer);
  const say = jest.spyOn(Toast, 'info').mockReturnValue(undefined);
  // The spy may still hold calls from the case before, which would read as 'must stay'.
  say.mockClear();
  // With an overlay already open, an unchanged element afterwards proves that no question was
  // shown.
  PageOverlay.show({ type: 'leader sheet' } as never);
  const before = PageOverlay.element;

  await askToLeave(leader, { isFocused: () => true });
  expect(say.mock.calls.length > 0 ? 'must stay' : 'may leave').toBe(outcome);
  expect(PageOverlay.element === before).toBe(outcome === 'must stay');
});
