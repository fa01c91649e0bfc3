/*
 * Fills the shared TeamHome with what is particular to this role: its rules, head, tiles, tabs,
 * columns, and the way to load and draw members. TeamHome gets the loader and the two render
 * functions as callbacks. The translated texts are looked up while rendering, not when the module
 * loads.
 */
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { teamRole } from '@/app/session/role';
import { FigureTiles } from '@/income/FigureTiles';
import { ofMember } from '../contributions';
import type { LowerUserInfo } from '../records';
import { TeamRuleButton } from '../rules/TeamRuleButton';
import { TeamApi } from '../TeamApi';
import { TeamMemberRow } from '../views/TeamMemberRow';
import { contributionColumns, contributionCounts } from './contributionTexts';
import { memberTabs } from './memberClasses';
import { TeamHead } from './TeamHead';
import { TeamHome } from './TeamHome';
import { tollanTiles } from './teamTiles';

/** The home of a creator who leads a team. */
export const TollanHomePage = ({ navigation }: PageProps<'TollanHomePage'>) => (
  <TeamHome
    navigation={navigation}
    title={I18n.t('team.tim')}
    rules={<TeamRuleButton role={teamRole()} />}
    head={<TeamHead />}
    figuresTitle={I18n.t('team.dataWenlo')}
    renderFigures={(figures) => <FigureTiles tiles={tollanTiles} stats={figures} />}
    tabs={memberTabs()}
    columns={contributionColumns()}
    loadMembers={TeamApi.listMembers}
    renderMember={renderMember}
  />
);

/**
 * Stands outside the component, so the list gets the same function at every render. The counts
 * come in the order of contributionColumns: sales, estimated, then completed.
 */
const renderMember = ({ item }: { item: LowerUserInfo }) => (
  <TeamMemberRow
    member={item}
    figures={contributionCounts(ofMember(item))}
    onPress={() => NavigationService.navigate('MemberPage', { item, showQuitTeam: true, parentPage: 'TollanHomePage' })}
  />
);
