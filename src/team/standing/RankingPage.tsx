/*
 * Lists the teams by pages under a picture, and pins the user's own team to the foot. The list
 * gets its rows from TeamApi.listRanking, while the own team comes from the shared earnings
 * record, which has another shape and passes through asRanked so that one TeamCard can draw both.
 * A single ScrollOffset links the list with the bar on top: the list's scroll component feeds it
 * and the bar reads its value.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { succeeds } from '@/app/requests/succeeds';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import { earnings } from '@/income/earnings';
import { Period } from '@/income/periods';
import type { TeamUserInfo } from '@/income/records';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { PagedList } from '@/ui/lists/PagedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PageFoot } from '@/ui/PageFoot';
import { PictureBar } from '@/ui/PictureBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TeamRankItem } from '../records';
import { TeamApi } from '../TeamApi';
import { MemberPlaceholders } from '../views/MemberPlaceholders';
import { TeamCard } from './TeamCard';

const ownTeam = earnings.in[Period.all];

/** All teams, the best first, and the user's own always in sight. */
@observer
export class RankingPage extends Component<PageProps<'RankingPage'>> {
  private scrolled = new ScrollOffset();

  componentDidMount() {
    // Guests have no team to load. The promise is wrapped because nobody awaits it here, and a
    // failure should just leave the foot out.
    if (UserModel.isLogin) succeeds(ownTeam.load()); // without an answer there is no such card
  }

  render() {
    // False for a guest and undefined until the team is loaded; both leave out the foot. Login is
    // asked again here, as the shared record may still hold a team.
    const own = UserModel.isLogin && ownTeam.data?.stats;
    return (
      <View style={Styles.container}>
        <PagedList
          api={TeamApi.listRanking}
          header={<Head />}
          placeholder={<MemberPlaceholders />}
          renderScrollComponent={this.scrolled.renderScroll}
          renderItem={renderTeam}
        />
        {own && (
          <PageFoot style={styles.foot}>
            <TeamCard team={asRanked(own)} />
          </PageFoot>
        )}
        <PictureBar unshaded title={I18n.t('team.teamRank')} scrolled={this.scrolled.value} fade={[119, 120]} />
      </View>
    );
  }
}

const Head = () => (
  <PictureCard picture={require('@/res/my/team/team_top_bg.png')} style={styles.head}>
    <HeaderSpace />
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t('team.teamRank')}
    </Text>
    <Text style={styles.note}>{I18n.t('team.updateDaily')}</Text>
  </PictureCard>
);

/**
 * Stands outside the class, so it stays the same function from one render to the next.
 */
const renderTeam = ({ item }: { item: TeamRankItem }) => <TeamCard team={item} />;

/**
 * The members of both levels are added into lowerCount, and lowerLowerCount is left out on
 * purpose: TeamCard adds the two fields, so setting it as well would count those members twice.
 * With 12 and 30 members the card gets 42. A missing rank becomes 0, which earns no medal.
 */
const asRanked = (team: Partial<TeamUserInfo>): TeamRankItem => ({
  userHead: team.userHead ?? '',
  userName: team.userName ?? '',
  categoryTagList: team.categoryTagList ?? [],
  lowerCount: sumOf(team.lowerCount, team.lowerLowerCount),
  estGmv: sumOf(team.gmvEst, team.lowerGmvEst, team.lowerLowerGmvEst),
  rank: team.rank ?? 0,
});

/**
 * The foot drops its own padding at the top and sides, as the card within brings margins.
 */
const styles = StyleSheet.create({
  head: { aspectRatio: 375 / 210, gap: 6, paddingHorizontal: 20 },
  title: { ...Styles.size_24, marginTop: 16, fontWeight: '700', color: Colors.white },
  note: { ...Styles.size_12, maxWidth: '55%', color: Colors.white },
  foot: {
    paddingTop: 0,
    paddingHorizontal: 0,
    borderTopWidth: 1,
    borderColor: Colors.gray_E5E5E5,
    backgroundColor: Colors.white,
  },
});
