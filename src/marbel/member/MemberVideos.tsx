import { I18n } from '@/app/I18n';
import { countText } from '@/team/member/countText';
import { MemberCard } from '@/team/member/MemberCard';
import type { LowerUserInfo } from '@/team/records';

/** How much a member shows products. The figures are missing while they are on their way. */
export const MemberVideos = ({ member }: { member?: LowerUserInfo }) => (
  <MemberCard
    title={I18n.t('marbel.videoProduct')}
    counts={[
      [
        { name: I18n.t('marbel.last30DayVideo'), value: member && countText(member.salesVideos) },
        { name: I18n.t('marbel.avgLast30DayVideo'), value: member && countText(member.avgSalesVideoViews) },
      ],
    ]}
  />
);
