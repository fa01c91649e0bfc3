/*
 * Configures `TeamHome` for a leader of leaders and keeps no state itself. `TeamHome` calls
 * `listTollans` with the chosen tab, order and period, and passes each row that comes back to
 * `renderTollan`. The place of a column is the number the server sorts by, so the extra one has to
 * stay behind those of `contributionColumns()`.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { RuleButton } from '@/ui/rules/RuleButton';
import { ofMembersTeam } from '../contributions';
import type { LowerUserInfo } from '../records';
import { TeamApi } from '../TeamApi';
import { TeamMemberRow } from '../views/TeamMemberRow';
import { contributionColumns, contributionCounts } from './contributionTexts';
import { DervanFigures } from './DervanFigures';
import { memberTabs } from './memberClasses';
import { TeamHead } from './TeamHead';
import { TeamHome } from './TeamHome';

/** The home of a partner, whose members lead teams of their own. */
export const DervanHomePage = ({ navigation }: PageProps<'DervanHomePage'>) => (
  <TeamHome
    navigation={navigation}
    title="Tim"
    rules={
      <RuleButton rules={{ title: I18n.t('team.tollanTeamRule'), ruleList: I18n.t('team.partnerTeamRuleText') }} />
    }
    head={<TeamHead leadsTollans />}
    figuresTitle={I18n.t('team.dataTollan')}
    renderFigures={(figures) => <DervanFigures figures={figures} />}
    tabs={memberTabs()}
    columns={[...contributionColumns(), I18n.t('team.Wenlo')]}
    loadMembers={TeamApi.listTollans}
    renderMember={renderTollan}
  />
);

/**
 * Counts the member together with their own members, so own sales of 1000 and 5000 from below show
 * as 6000. The whole row travels on to the next page.
 */
const renderTollan = ({ item }: { item: LowerUserInfo }) => (
  <TeamMemberRow
    showsMembers
    member={item}
    figures={contributionCounts(ofMembersTeam(item))}
    onPress={() => NavigationService.navigate('TollanTeamPage', { tollanData: item })}
  />
);
