/*
 * Draws the steps of a campaign as captioned pictures. The steps are constants, and the terms
 * decide only whether there are three of them or, with a prepaid award, four.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { sumOf } from '@/app/tools/money';
import { PictureSteps } from '@/ui/display/PictureSteps';
import { SectionCard } from '@/ui/SectionCard';
import type { TaskTerms } from '../records';

const register = { picture: require('@/res/good/step1.png'), text: 'mission.register' } as const;
/**
 * Kept apart from the rest because it is optional: with a prepaidAward above 0 it comes second,
 * between the sign-up and the upload.
 */
const deposit = { picture: require('@/res/good/step4.png'), text: 'mission.acceptDp' } as const;
const rest = [
  { picture: require('@/res/good/step3.png'), text: 'mission.uploadVideo' },
  { picture: require('@/res/home/Mission/step_payment.png'), text: 'mission.repayment' },
] as const;

/** From the sign-up to the bonus, for those who haven't come far yet. */
export const CampaignSteps = ({ terms }: { terms: TaskTerms }) => (
  <SectionCard title={I18n.t('mission.campaignProcess')} style={styles.card}>
    <PictureSteps steps={sumOf(terms.prepaidAward) > 0 ? [register, deposit, ...rest] : [register, ...rest]} />
  </SectionCard>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16 },
});
