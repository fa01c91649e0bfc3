import { I18n } from '@/app/I18n';
import { fillIn } from '@/app/tools/texts';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { PersonSheet } from '../leader/PersonSheet';
import type { UpperUserInfo } from '../records';

/** Asks whether the user really wants to join. */
export const askToConfirm = (leader: UpperUserInfo, onAgree: () => void) =>
  PageOverlay.show(
    <PersonSheet
      title={I18n.t('team.goToTeam')}
      text={I18n.t('team.cannotReplaceTeam')}
      person={leader}
      foot={<SheetButton title={I18n.t('team.agreed')} onPress={onAgree} />}
    />,
  );

/** Says that the leader has been asked. */
export const showAsked = ({ userName }: UpperUserInfo) =>
  showAlert({
    img: require('@/res/good/sampel_success.png'),
    title: I18n.t('team.goToTeam'),
    text: fillIn(I18n.t('team.waitMasterApproval'), userName),
    buttons: [{ title: I18n.t('ok') }],
  });

/** Says that another leader has yet to answer. */
export const showPending = (leader: string) =>
  showAlert({
    title: I18n.t('team.tipAdmission'),
    text: fillIn(I18n.t('team.addTeamThreeDay'), leader),
    buttons: [{ title: I18n.t('ok') }],
  });
