/*
 * Shows a banner for the user's role and, on a card overlapping it, either the team's members or
 * its leader. The choice of side is the component's own state, while members and leader come from
 * the shared parts. Each render works out anew which sides the role allows, and then hands the
 * work to MemberSide, LeaderRow or an invitation.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { hasAgent, hasLeader, isTopRole } from '@/app/session/role';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ProfileParts } from '../ProfileParts';
import { shownRole } from '../shownRole';
import { Invitation } from './Invitation';
import { LeaderRow } from './LeaderRow';
import { MemberSide } from './MemberSide';

type Props = { parts: ProfileParts; page: Page };

/** The user's role in the teams, and below it the team's members or its leader. */
@observer
export class TeamCard extends Component<Props> {
  /**
   * Keeps what the user chose, which isn't the same as what is shown: render may overrule it.
   */
  state = { showsLeader: false };

  /**
   * A user with neither leader nor agent gets both tabs, so that there is a way to find a leader.
   * One with an agent but no leader gets the members alone, and so does a top role.
   */
  render() {
    const { parts, page } = this.props;
    // Who has no leader and can't get one sees the members only.
    const hasSides = !isTopRole() && (hasLeader() || !hasAgent());
    // If the second side falls away while it is open, the members are shown again without a change
    // of state.
    const showsLeader = hasSides && this.state.showsLeader;
    // Picks the banner, its spoken label and the card's gradient. A Dervan who is also a Marbel
    // counts as a Marbel here and so gets the common gradient.
    const role = shownRole();
    return (
      <View>
        <UIButton
          accessibilityLabel={role}
          style={styles.bannerButton}
          onPress={() => NavigationService.navigate('RoleIntroductionPage')}
        >
          <Image source={countryPicture(banners[role])} resizeMode="stretch" style={styles.banner} />
        </UIButton>
        <View style={[styles.card, role === 'Dervan' && styles.dervanCard]}>
          <View style={styles.tabs}>
            {this._renderTab('my.tim', !showsLeader)}
            {hasSides && this._renderTab('my.master', showsLeader)}
          </View>
          <View style={styles.content}>
            {showsLeader ? this._renderLeader() : <MemberSide members={parts.members} page={page} />}
          </View>
        </View>
      </View>
    );
  }

  /**
   * The title is both the key of the translation and what tells the tabs apart. A press sets the
   * side instead of toggling it, so pressing the selected tab changes nothing. A red dot marks the
   * leader's tab while the user has no leader.
   */
  _renderTab(title: 'my.tim' | 'my.master', isSelected: boolean) {
    const isLeader = title === 'my.master';
    return (
      <UIButton
        accessibilityRole="tab"
        aria-selected={isSelected}
        style={styles.tab}
        onPress={() => this.setState({ showsLeader: isLeader })}
      >
        <Text style={[styles.title, isSelected && styles.selected]}>{I18n.t(title)}</Text>
        <View style={[styles.line, isSelected && styles.selectedLine]} />
        {isLeader && !hasLeader() && <View style={styles.dot} />}
      </UIButton>
    );
  }

  _renderLeader() {
    const { parts, page } = this.props;
    // Null in the parts outweighs hasLeader() and leads to the invitation. An undefined leader
    // goes to LeaderRow, which can wait or offer to load again.
    if (hasLeader() && parts.leader !== null) return <LeaderRow parts={parts} page={page} />;
    return (
      <Invitation
        title={I18n.t('my.noMaster')}
        text={I18n.t('my.joinTeamMaster')}
        button={I18n.t('my.joinTim')}
        onPress={() => NavigationService.navigate('LeadersPage')}
      />
    );
  }
}

/**
 * Each role shown needs an entry, as the lookup has no fallback; Wenlo shares the picture of
 * Tollan. The table may stand below the class because it is read while rendering, when the module
 * has already run.
 */
const banners = {
  Marbel: 'vipBoss',
  Dervan: 'vipPartner',
  'Tollan Pro': 'vipTollanPro',
  Tollan: 'vipTollan',
  Wenlo: 'vipTollan',
} as const;

/**
 * The margin of -34 pulls the card up over the banner. The tabs take 44 less 6 and the content 92,
 * which makes 130, the card's least height, so changing sides doesn't move what is below.
 */
const styles = StyleSheet.create({
  bannerButton: { marginHorizontal: 7 },
  banner: { width: '100%', height: 'auto', aspectRatio: 3.25 },
  card: {
    minHeight: 130,
    marginTop: -34,
    marginHorizontal: 12,
    borderRadius: 12,
    ...gradient('linear-gradient(#3A3126, #202022 60%)'),
  },
  dervanCard: gradient('linear-gradient(#352C5E, #202022 60%)'),
  tabs: { flexDirection: 'row', marginBottom: -6, paddingHorizontal: 4 },
  tab: { ...Styles.center, minWidth: 44, height: 44, paddingHorizontal: 12 },
  title: { color: Colors.gray_B3B3B3 },
  selected: { fontWeight: '500', color: Colors.white },
  line: { position: 'absolute', bottom: 7, width: 16, height: 2, borderRadius: 1 },
  selectedLine: { backgroundColor: Colors.white },
  dot: {
    position: 'absolute',
    top: 13,
    right: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.red_FA0C43,
  },
  content: { height: 92, justifyContent: 'center', paddingHorizontal: 16 },
});
