import type { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { hasLeader, isTopRole } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';

/** Why the servers refuse an inviter's code. */
const REASONS: Record<number, TextKey> = {
  631: 'my.ownCode',
  632: 'my.noCode',
  634: 'my.ownWenloCode',
  635: 'my.codeWrong',
  636: 'my.codeWrong',
  637: 'my.memberFull',
  638: 'my.codeWrong',
  639: 'my.noIsError',
};
const OWN_MEMBER = 633;

/** Says why the user can't join the owner of a code. */
export function joinRefusal({ code }: RequestFailure) {
  if (code === OWN_MEMBER) return I18n.t(isTopRole() ? 'my.ownTollanCode' : 'my.ownTimCode');
  const reason = REASONS[code];
  if (reason === 'my.codeWrong' && hasLeader()) return I18n.t('team.yourJoindOtherTeam'); // such as by the code before
  return reason ? I18n.t(reason) : `${I18n.t('my.failAddTeam')}（${code}）`;
}
