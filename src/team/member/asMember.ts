import { asNumber, asRecord } from '@/app/tools/untrusted';
import type { LowerUserInfo } from '../records';

/** The member that a page was opened with. A link can bring anything, and without a number nobody is meant. */
export function asMember(value?: LowerUserInfo): LowerUserInfo | undefined {
  const member = asRecord(value);
  const userId = asNumber(member?.userId);
  return member && userId ? { ...member, userId } : undefined;
}
