/*
 * Checks that the page names the member and the amount whether or not the campaign still exists.
 */
import { render, screen } from '@testing-library/react-native';
import { CampaignApi } from '@/campaigns/CampaignApi';
import type { TaskUserInfo } from '@/campaigns/records';
import { IncomeRecordType } from '../records';
import { CampaignBonusPage } from './CampaignBonusPage';

type Props = CampaignBonusPage['props'];

test.each([
  ['with its campaign', { task: { id: 1, name: 'Snack week' } }, true],
  ['whose campaign is gone', { task: null }, false],
])('a bonus %s names the member who earned it', async (_, answer, isNamed) => {
  // Holds only the fields this page reads here, hence the cast.
  const part = { userName: 'Sinta', ...answer } as TaskUserInfo;
  jest.spyOn(CampaignApi, 'getParticipation').mockResolvedValue(part);
  const data = { type: IncomeRecordType.teamCampaign, value: 15_000, createTime: '', transactionId: 7 };
  render(<CampaignBonusPage {...({ route: { params: { data } } } as Props)} />);
  // Waits for the answer to be drawn. After that the other texts can be looked up at once.
  expect(await screen.findByText('Sinta')).toBeVisible();
  expect(screen.getByText('Rp15.000')).toBeVisible();
  // `queryByText` gives null for a missing text where `getByText` would throw.
  expect(screen.queryByText('Snack week') !== null).toBe(isNamed);
});
