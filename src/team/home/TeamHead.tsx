import { observer } from 'mobx-react';
import { UserModel } from '@/app/session/UserModel';
import { earnings } from '@/income/earnings';
import { Period } from '@/income/periods';
import { TeamShortcuts } from './TeamShortcuts';
import { TollanHeaderView } from './TollanHeaderView';

/** The user's own team as it stands, and the ways on from there. */
export const TeamHead = observer(function TeamHead({ leadsTollans }: { leadsTollans?: boolean }) {
  const team = earnings.in[Period.all].data?.stats;
  return (
    <>
      <TollanHeaderView user={UserModel.userInfo} team={team} leadsTollans={leadsTollans} />
      <TeamShortcuts />
    </>
  );
});
