/*
 * Feeds one made-up row to the three functions and compares whole `Contribution` objects, so a
 * field taken from the wrong level shows up as a wrong number.
 */
import { ofMember, ofMembersMember, ofMembersTeam } from './contributions';
import type { LowerUserInfo } from './records';

/**
 * Some amounts are text and some are numbers, so the sums fail if they are joined as strings.
 */
const row = {
  gmvEstToUpper: '1000',
  gmvEstToUpperUpper: 800,
  teamSalesCoinEstToUpper: 10,
  teamTaskCoinEstToUpper: '20',
  teamSalesCoinActualToUpper: 1,
  teamTaskCoinActualToUpper: 2,
  gmvEstLowerToUpperUpper: 5000,
  partnerCoinEstLowerToUpperUpper: 300,
  partnerCoinActualLowerToUpperUpper: '40',
  partnerSalesCoinEstToUpperUpper: 7,
  partnerSalesCoinActualToUpperUpper: 6,
} as LowerUserInfo;

// For a member with members, 10 + 20 + 300 gives 330 estimated, and 1 + 2 + 40 gives 43 completed.
test.each([
  ['a member', ofMember, 1000, 30, 3],
  ['a member with members', ofMembersTeam, 6000, 330, 43],
  ["a member's member, to a Dervan", (member: LowerUserInfo) => ofMembersMember(member, 'gmvEstToUpper'), 1000, 7, 6],
  [
    "a member's member, to a Marbel",
    (member: LowerUserInfo) => ofMembersMember(member, 'gmvEstToUpperUpper'),
    800,
    7,
    6,
  ],
])('what %s brings', (_, contributionOf, sales, estimated, completed) =>
  expect(contributionOf(row)).toEqual({ sales, estimated, completed }),
);
