/*
 * Shows the member limit, its rules and a guide, and lets the user raise the limit on trial. Three
 * remembered answers feed the page: the user's team, the month's sales and the table of limits.
 * LimitCard and RaiseFoot read the first two from the same shared objects, so loading them here
 * updates those views without props. A raise runs from RaiseFoot through _offerRaise, which shows
 * the sheet, to _raise, which sends it once the user agrees.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { onNewDay } from '@/app/navigation/onNewDay';
import type { PageProps } from '@/app/navigation/Routes';
import { loadParts } from '@/app/requests/loadParts';
import { Remembered } from '@/app/requests/Remembered';
import { submit } from '@/app/requests/submit';
import { asNumber } from '@/app/tools/untrusted';
import { earnings } from '@/income/earnings';
import { Period } from '@/income/periods';
import { Colors } from '@/ui/Colors';
import { TryAgain } from '@/ui/loading/TryAgain';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Sky } from '@/ui/Sky';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { TeamApi } from '../TeamApi';
import { LimitCard } from './LimitCard';
import { LimitRules } from './LimitRules';
import { loadLimits, monthSales } from './limits';
import { RaiseFoot } from './RaiseFoot';
import { RaiseSheet } from './RaiseSheet';
import type { RaiseOffer } from './raiseOffer';

/**
 * A pageType that is itself falsy, so it has to be compared and not tested for truth.
 */
const TOO_MANY_MEMBERS = 0;

const ownTeam = earnings.in[Period.all];

/** How many members the user's team may have, why, and what to do when they are too many. */
@observer
export class MemberLimitPage extends Component<PageProps<'MemberLimitPage'>> {
  state = { tab: 0 };
  private limits = new Remembered('everybody', 'team_limits', loadLimits);
  /**
   * Fields are set in the order they are written, so this list must stay below limits. It serves
   * both the loading and the question whether something is missing.
   */
  private parts = [ownTeam, monthSales, this.limits];
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = onNewDay(this._load); // the sales and the limit are those of a month
  }

  componentWillUnmount() {
    // Without this the listener would outlive the page and go on loading for it.
    this.stopListening?.();
  }

  render() {
    const { tab } = this.state;
    // The warning depends on how the page was opened, not on the figures, so it can show before
    // anything has loaded.
    const hasTooMany = asNumber(this.props.route.params?.pageType) === TOO_MANY_MEMBERS;
    return (
      <View style={Styles.container}>
        <Sky color="red" />
        <NavBar white title={I18n.t('team.teamMemberLimit')} />
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
        >
          {hasTooMany && <Warning />}
          {this.parts.some(({ missing }) => missing) && <TryAgain carded onPress={this._load} />}
          <LimitCard />
          <View style={styles.card}>
            <TabStrip
              plain
              tabs={[I18n.t('team.teamRuleDetail'), I18n.t('team.howManagerTeam')]}
              selected={tab}
              onPress={(tab) => this.setState({ tab })}
              style={styles.tabs}
            />
            {tab === 0 ? <LimitRules limits={this.limits.data} /> : <Guide />}
          </View>
        </PageScroll>
        <RaiseFoot onPress={this._offerRaise} />
      </View>
    );
  }

  /**
   * An arrow function, as it is handed over bare to the new-day listener, the pull to refresh and
   * the retry, and would lose its "this" otherwise.
   */
  _load = () => loadParts(this.props.navigation, ...this.parts);

  _offerRaise = (offer: RaiseOffer) =>
    PageOverlay.show(<RaiseSheet offer={offer} onAgree={() => this._raise(offer)} />);

  _raise = ({ goal }: RaiseOffer) =>
    submit(this.props.navigation, {
      name: 'raise member limit',
      send: TeamApi.raiseLimit,
      // Tells from a fresh record whether the raise took effect. With a goal of 50, a limit of 50
      // counts as arrived and one of 30 does not; a missing limit becomes NaN, which compares as
      // false.
      hasArrived: async () => Number((await ownTeam.load()).stats.maxLowerCount) >= goal,
      success: I18n.t('team.addSuccess'),
      // Takes no argument, so every refusal shows the same general text.
      refusal: () => I18n.t('error.serverErr'),
    });
}

const Warning = () => (
  <View style={[styles.card, styles.warning]}>
    <Image source={require('@/res/my/take_info.png')} tintColor={Colors.red_FA0C43} />
    <Text style={styles.warningText}>{I18n.t('team.teamMemberExceed')}</Text>
  </View>
);

const Guide = () => (
  <>
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t('team.howDoManager')}
    </Text>
    <Image {...countryPicture('inviteStep')} style={styles.guide} />
  </>
);

/**
 * The side margins of -16 undo the card's padding of 16, so the tabs and the guide reach its
 * edges. The guide's height follows from its width: 350 wide gives 500 high.
 */
const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 12 },
  card: { ...Styles.card, padding: 16 },
  warning: { ...Styles.row },
  warningText: { ...Styles.size_12, flex: 1 },
  tabs: { marginTop: -8, marginHorizontal: -16 },
  title: { fontWeight: '600' },
  guide: { width: 'auto', height: 'auto', marginHorizontal: -16, aspectRatio: 0.7 },
});
