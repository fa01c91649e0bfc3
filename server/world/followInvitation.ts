import { IncomeRecordType as Income } from '@/wallet/records';
import type { Person } from './Person';

/** What a friend who was invited is worth, once they have sold enough. */
export const FRIEND_BONUS = { ID: 50_000, TH: 20_000 };

/** Joins the team of whoever has an invitation code, or gives the reason against it as the code of a refusal. */
export function followInvitation(person: Person, inviteCode: string) {
  const { people, country } = person.world;
  const inviter = people.find(({ profile, deleted }) => profile.account === inviteCode && !deleted);
  if (!inviter) return 632;
  const reasons: [code: number, holds: unknown][] = [
    [631, inviter === person],
    [633, inviter.leader === person],
    [634, inviter.leader?.leader === person],
    [635, person.leader],
    [636, !inviter.leader && !inviter.leadsLeaders],
    [637, !inviter.team.hasRoom],
    [639, person.agent],
  ];
  const reason = reasons.find(([, holds]) => holds)?.[0];
  if (reason) return reason;
  inviter.team.add(person);
  inviter.book('money', Income.invitation, FRIEND_BONUS[country], { settledTime: undefined }, person);
}
