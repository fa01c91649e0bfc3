/*
 * Shows the leader with a button for the details, or a way to load again. What is known of the
 * leader lives in the shared parts, and both buttons run loadLeader on them.
 */
import { observer } from 'mobx-react';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { LeaderSheet } from '@/team/leader/LeaderSheet';
import { PillButton } from '@/ui/buttons/PillButton';
import { PersonRow } from '@/ui/display/PersonRow';
import { TryAgain } from '@/ui/loading/TryAgain';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import type { ProfileParts } from '../ProfileParts';

type Props = { parts: ProfileParts; page: Page };

/** The leader of the team that the user belongs to. */
export const LeaderRow = observer(function LeaderRow({ parts, page }: Props) {
  const { leader, lacksLeader } = parts;
  // The method is passed without its object, so loadLeader must work when called on its own.
  if (lacksLeader) return <TryAgain onPress={parts.loadLeader} />;
  // Until the leader is known the fields are undefined, and the row stands with its button but
  // without a name.
  return (
    <PersonRow
      head={leader?.userHead}
      name={leader?.userName}
      tiktok={leader?.tiktokUserName}
      size={44}
      right={<PillButton title={I18n.t('my.lookDetail')} outlined onPress={() => openLeader(parts, page)} />}
    />
  );
});

/** Asks once more: the leader may have answered a request to leave. */
const openLeader = (parts: ProfileParts, page: Page) =>
  askFirst(page, parts.loadLeader(), () => {
    // Reads the leader from the parts again instead of using the one drawn in the row, so the
    // sheet gets what the parts hold by now. Without a leader a toast stands in for the sheet.
    if (parts.leader) PageOverlay.show(<LeaderSheet leader={parts.leader} page={page} />);
    else Toast.info(I18n.t('component.loadFailed'));
  });
