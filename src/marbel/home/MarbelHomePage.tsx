/*
 * Fills the common TeamHome with a Marbel's texts, figures and members. TeamHome asks for members
 * through `_loadMembers`, which goes by way of the tabs to `MarbelApi.listMembers`; the same tabs
 * object puts the counts into the titles. The column names serve both the sorting and each
 * member's row, so their order matters in both places.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { CountedTabs } from '@/app/requests/CountedTabs';
import { teamRole } from '@/app/session/role';
import { moneyText } from '@/app/tools/money';
import { FigureTiles } from '@/income/FigureTiles';
import type { Tile } from '@/income/tiles';
import { ofMembersTeam } from '@/team/contributions';
import { TeamHome } from '@/team/home/TeamHome';
import type { LowerUserInfo } from '@/team/records';
import { TeamRuleButton } from '@/team/rules/TeamRuleButton';
import type { MembersQuery } from '@/team/TeamApi';
import { TeamMemberRow } from '@/team/views/TeamMemberRow';
import { MarbelApi } from '../MarbelApi';
import { MarbelHead } from './MarbelHead';

/** The home of a Marbel, who makes members Tollan Pros. */
@observer
export class MarbelHomePage extends Component<PageProps<'MarbelHomePage'>> {
  /**
   * The tab's number becomes `lowerType`. It stands after the spread so that it wins: a query
   * copied from tab 0 still asks for Tollan Pros when it is sent for tab 1.
   */
  private tabs = new CountedTabs((lowerType, query: MembersQuery) => MarbelApi.listMembers({ ...query, lowerType }));

  render() {
    return (
      <TeamHome
        navigation={this.props.navigation}
        title={I18n.t('team.tim')}
        rules={<TeamRuleButton role={teamRole()} />}
        head={<MarbelHead />}
        figuresTitle={I18n.t('marbel.memberData')}
        note={I18n.t('marbel.dataDelay')}
        renderFigures={(figures) => <FigureTiles tiles={tiles} stats={figures} />}
        tabs={this.tabs.withCounts([I18n.t('all'), I18n.t('marbel.tollanPro')])}
        columns={figureNames()}
        loadMembers={this._loadMembers}
        renderMember={renderMember}
      />
    );
  }

  /**
   * `lowerType` doubles as the tab's number, so the titles above must keep their order: 0 all, 1
   * Tollan Pros. As an arrow function it keeps `this` when TeamHome calls it.
   */
  _loadMembers = (query: MembersQuery) => this.tabs.load(query.lowerType, query);
}

/**
 * Holds keys of texts, not the texts, so it can be made once; the names below are translated anew
 * at each call.
 */
const tiles: Tile[] = [
  { figure: 'teamEstimated', title: 'marbel.estBonusTim', text: 'marbel.estBonusTimDes' },
  { figure: 'teamCompleted', title: 'marbel.successTimBonus', text: 'marbel.successTimBonusDes' },
  { figure: 'teamRevenue', title: 'marbel.generateRevenue', text: 'marbel.generateRevenueDes' },
  { figure: 'teamPieces', title: 'marbel.sales', text: 'marbel.salesDes' },
];

/** What a member brings, and what members are sorted by. */
const figureNames = () => [
  I18n.t('marbel.estGmv'),
  I18n.t('marbel.estBonusContribution'),
  I18n.t('marbel.successBonus'),
];

const renderMember = ({ item }: { item: LowerUserInfo }) => {
  const { sales, estimated, completed } = ofMembersTeam(item);
  // In the order of `figureNames`, as the two are joined by position: column 0 is sales, 1
  // estimated, 2 completed. A new name needs its amount in the same place.
  const amounts = [sales, estimated, completed];
  return (
    <TeamMemberRow
      showsShare
      member={item}
      figures={figureNames().map((name, column) => ({ name, value: moneyText(amounts[column]) }))}
      onPress={() => NavigationService.navigate('MarbelMemberPage', { item, showQuitTeam: true })}
    />
  );
};
