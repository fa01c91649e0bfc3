import { I18n } from '@/app/I18n';
import { AgreementNote } from '@/app/web/AgreementNote';

/** What creators agree to when they hand in videos or links. */
export const CampaignNote = () => (
  <AgreementNote
    agreement="perjanjian"
    agree={I18n.t('mission.agree')}
    link={I18n.t('mission.campaign')}
    rest={` ${I18n.t('mission.authorizeUpload')}`}
  />
);
