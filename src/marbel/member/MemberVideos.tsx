import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { ifKnown } from '@/app/tools/texts';
import { MemberCard } from '@/team/member/MemberCard';
import type { LowerUserInfo } from '@/team/records';

/** How much a member shows products. The figures are missing while they are on their way. */
export const MemberVideos = ({ member }: { member?: LowerUserInfo }) => (
  <MemberCard
    title={I18n.t('marbel.videoProduct')}
    counts={[
      [
        { name: I18n.t('marbel.last30DayVideo'), value: member && ifKnown(member.salesVideos, shortNumber) },
        { name: I18n.t('marbel.avgLast30DayVideo'), value: member && ifKnown(member.avgSalesVideoViews, shortNumber) },
      ],
    ]}
  />
);
