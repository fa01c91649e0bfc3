/*
 * Turns the code of a refused account check into a message, an alert or a sheet. Codes about
 * products open the products sheet, those about figures the figures sheet, and the marketplace has
 * an alert of its own. Where the campaign itself has changed, the user is told first and then the
 * caller's onRefresh or onClosed brings the page up to date.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { TextKey } from '@/i18n/Translations';
import type { GoodsInfo } from '@/products/records';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { type Judgement, NO_CREATOR } from './AccountCheckRun';
import { showFigures } from './FiguresSheet';
import { type Figure, lacksOnTiktok } from './figures';
import { ProductsSheet } from './ProductsSheet';
import { UpdatedLine } from './UpdatedLine';

type Actions = {
  /** Asks to promote the campaign's products. */
  onApply: (products: GoodsInfo[]) => void;
  onRefresh: () => void;
  onClosed: () => void;
};

/** Tells why the user can't sign up for a campaign, and leads on to what can be done about it. */
export function explainRefusal({ code, tiktokUser, goodsList = [] }: Judgement, figures: Figure[], actions: Actions) {
  const { onApply, onRefresh, onClosed } = actions;
  switch (code) {
    case NO_CREATOR:
      return explainMarketplace(tiktokUser?.updateTime);
    case 651:
      return tell('mission.productOffline');
    case 652:
      // Without onApply the sheet gives too low a level as the reason and offers only an OK
      // button.
      return PageOverlay.show(<ProductsSheet products={goodsList} />);
    case 653:
      return PageOverlay.show(<ProductsSheet products={goodsList} onApply={() => onApply(goodsList)} />);
    case 654:
    case 655:
    case 656:
    case 657:
    case 666:
      // The button leads to the diagnosis only if better figures on TikTok could help. With 654,
      // 800 followers of 1000 do so, while a level of 1 where 3 is needed, with enough followers,
      // just gets OK. Codes 655 to 657 lead there whatever the figures are.
      if (!lacksOnTiktok(code, figures)) return showFigures(figures, 'ok');
      return showFigures(figures, 'mission.increaseData', () => NavigationService.navigate('DiagnosisStartPage'));
    case 658:
      tell('mission.signUpCampaign');
      return onRefresh();
    case 659:
      tell('mission.campaignNotExist');
      return onClosed();
    case 664:
      tell('mission.campaignCompleted');
      return onClosed();
    case 665:
      return showAlert({
        title: I18n.t('mission.note'),
        text: I18n.t('mission.noQualifyJoin'),
        buttons: [{ title: I18n.t('ok') }],
      });
    // Broken connections end here too, with a code such as -1. The number is shown, as the text
    // alone doesn't tell these cases apart.
    default:
      Toast.info(`${I18n.t('mission.registrationFail')}(${code})`);
      onRefresh();
  }
}

const tell = (reason: TextKey) => Toast.info(I18n.t(reason));

/**
 * Without a known update time UpdatedLine renders nothing, and the alert keeps just its first
 * text.
 */
const explainMarketplace = (updateTime?: string) =>
  showAlert({
    title: I18n.t('mission.unEnabled'),
    text: (
      <>
        {I18n.t('mission.signUp')}
        {'\n'}
        <UpdatedLine label={`${I18n.t('mission.lastUpdated')}：`} time={updateTime} />
      </>
    ),
    buttons: [
      { title: I18n.t('mission.seeHowToEnable'), onPress: () => NavigationService.navigate('OpenCreatorPage') },
    ],
  });
