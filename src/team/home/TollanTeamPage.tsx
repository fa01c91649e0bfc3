/*
 * Shows one member who leads others, starting from the record handed over by the route and
 * replacing it with a freshly loaded one. The route's record gives the id, the title and a first
 * version of the row; the loaded one gives the figures. Both the first load and each refresh go
 * through _loadTollan. Without a usable record in the route nothing is requested and an empty
 * state is shown.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { sumOf } from '@/app/tools/money';
import { asText } from '@/app/tools/untrusted';
import { FigureTiles } from '@/income/FigureTiles';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ofMember, ofMembersTeam } from '../contributions';
import { asMember } from '../member/asMember';
import { bonusOf } from '../member/contributionBonus';
import { MemberCard } from '../member/MemberCard';
import type { LowerUserInfo } from '../records';
import { TeamApi } from '../TeamApi';
import { TeamMemberRow } from '../views/TeamMemberRow';
import { contributionColumns, contributionCounts } from './contributionTexts';
import { MembersOfMember } from './MembersOfMember';
import { dervanTiles } from './teamTiles';

/** One of a Dervan's Tollans: what the whole team brings, and its members. */
@observer
export class TollanTeamPage extends Component<PageProps<'TollanTeamPage'>> {
  /** As the list knew them, with the figures of whatever period it showed. */
  private known = asMember(this.props.route.params?.tollanData);
  /**
   * Must stay below known, as fields are set in order and the key is built from its userId at
   * once. The id in the key keeps one member's remembered data apart from another's. The 0 only
   * satisfies the type: componentDidMount doesn't load without a known member.
   */
  private tollan = new Remembered('user', `tollan_${this.known?.userId}`, () =>
    TeamApi.getMember({ lowerUserId: this.known?.userId ?? 0 }),
  );

  /**
   * Only the member's own record is asked for here; the list below has a loader of its own.
   */
  componentDidMount() {
    if (this.known) this._loadTollan();
  }

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={asText(this.known?.userName) ?? ''} hideBottomLine />
        {this.known ? (
          <MembersOfMember
            leaderId={this.known.userId}
            header={this._renderHeader(this.known)}
            columns={contributionColumns()}
            load={TeamApi.listMembersOfTollan}
            sales="gmvEstToUpper"
            onRefresh={this._loadTollan}
          />
        ) : (
          <EmptyState />
        )}
      </View>
    );
  }

  /**
   * Name and count fall back to the known record, but the figures don't: those may be of another
   * period, so tiles, counts and bonus wait for the loaded one. A retry is offered only while the
   * data is missing.
   */
  _renderHeader(known: LowerUserInfo) {
    const { data: tollan, missing } = this.tollan;
    return (
      <View>
        <MemberCard title={I18n.t('team.coreData')} onTryAgain={missing ? this._loadTollan : undefined}>
          <FigureTiles tiles={dervanTiles} stats={tollan && figuresOf(tollan)} />
        </MemberCard>
        <TeamMemberRow
          showsMembers
          member={tollan ?? known}
          figures={contributionCounts(tollan && ofMember(tollan))}
          onPress={() =>
            NavigationService.navigate('MemberPage', {
              item: tollan ?? known,
              bonusData: tollan && bonusOf(tollan, 'own'),
              showQuitTeam: true,
              parentPage: 'DervanHomePage',
            })
          }
        />
        <Text style={styles.members}>
          {I18n.t('team.Wenlo')} ({(tollan ?? known).lowerCount})
        </Text>
      </View>
    );
  }

  /**
   * An arrow function, because it is handed on as a callback for refresh and retry and still needs
   * its this.
   */
  _loadTollan = () => succeeds(this.tollan.load());
}

/** The same figures as those of the Dervan's whole team. */
function figuresOf(tollan: LowerUserInfo) {
  // Renames the sums to the fields that the team tiles read. Pieces have no ready sum here, so the
  // member's own and those of their members are added: 4 and 6 give 10.
  const { sales, estimated, completed } = ofMembersTeam(tollan);
  return {
    teamSalesCoinEst: estimated,
    teamSalesCoinActual: completed,
    lowerGmvEst: sales,
    lowerSalesQuantity: sumOf(tollan.salesQuantityToUpper, tollan.salesQuantityLowerToUpperUpper),
  };
}

const styles = StyleSheet.create({
  members: { ...Styles.size_16, fontWeight: '600', marginTop: 16, marginBottom: 8, marginHorizontal: 16 },
});
