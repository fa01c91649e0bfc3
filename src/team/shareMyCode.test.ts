import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import type { UserInfo } from '@/app/session/UserInfo';
import { UserModel } from '@/app/session/UserModel';
import { openShare } from '@/app/share/openShare';
import { IncomeApi } from '@/income/IncomeApi';
import { Modal } from '@/ui/overlays/Modal';
import { RootTop } from '@/ui/overlays/RootTop';
import { shareMyCode } from './shareMyCode';

jest.mock('@/app/share/openShare');

const page = { isFocused: () => true };

type Outcome = 'shares' | 'names the limit' | 'asks for a code';

test.each<[Partial<UserInfo>, [number, number | null] | 'no answer', Outcome]>([
  [{ bossStatus: true }, 'no answer', 'shares'],
  [{ upperUserId: 7 }, [4, 5], 'shares'],
  [{ upperUserId: 7 }, [5, 5], 'names the limit'],
  [{ upperUserId: 7 }, [5, null], 'shares'],
  [{ upperUserId: 7 }, 'no answer', 'shares'],
  [{ upperUserId: 0 }, 'no answer', 'asks for a code'],
])('%j with a team of %s %s', async (record, team, outcome) => {
  await UserModel.saveToken('token');
  await UserModel.saveUserInfo({ userId: 1, account: 'a1b2c3', ...record });
  const [lowerCount, maxLowerCount] = team;
  const answer =
    team === 'no answer'
      ? Promise.reject(new RequestFailure(NO_ANSWER, ''))
      : Promise.resolve({ lowerCount, maxLowerCount });
  jest.spyOn(IncomeApi, 'getFigures').mockReturnValue(answer as never);
  answer.catch(() => {});
  for (const overlay of [Modal, RootTop]) overlay.hideNoAnimated();
  jest.mocked(openShare).mockClear();

  await shareMyCode(page);
  expect({
    shares: jest.mocked(openShare).mock.calls.length > 0,
    'names the limit': Modal.element !== null,
    'asks for a code': RootTop.element !== null,
  }).toEqual({ shares: false, 'names the limit': false, 'asks for a code': false, [outcome]: true });
});
