/*
 * Builds the income page from its head, chart card, menu and statistics card, and owns the choices
 * that they show. The cards report a press; the page sets its state and, where a period changes,
 * has `loadParts` fetch the parts of `earnings` that it needs. The cards then read the results
 * from that shared store. Chart and statistics have separate periods, so they can show different
 * days at once.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { onNewDay } from '@/app/navigation/onNewDay';
import type { PageProps } from '@/app/navigation/Routes';
import { loadParts } from '@/app/requests/loadParts';
import { UserModel } from '@/app/session/UserModel';
import { gradient } from '@/ui/gradient';
import { Look, lookOf } from '@/ui/Look';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { WhiteStatusBar } from '@/ui/WhiteStatusBar';
import { earnings } from '../earnings';
import type { History } from '../history';
import { Period } from '../periods';
import type { Whose } from '../tiles';
import { ChartCard } from './ChartCard';
import { chartKinds } from './chartKinds';
import { IncomeHead } from './IncomeHead';
import { IncomeMenu } from './IncomeMenu';
import { StatisticsCard } from './StatisticsCard';

type State = {
  /** What the chart shows: a place in `chartKinds`. */
  chart: 0 | 1;
  chartPeriod: History['period'];
  whose: Whose;
  period: Period;
  /**
   * One place for each side, so that going to 'team' and back finds the kind still chosen. The
   * lists differ in length: place 3, the prizes, exists only for 'own', and `commissionTiles`
   * would give no tiles for it under 'team'.
   */
  kinds: Record<Whose, number>;
};

/** The tab "Commission": what the user and the team earn, at a glance. */
@observer
export class IncomePage extends Component<PageProps<'income' | 'IncomePage'>, State> {
  state: State = {
    chart: 0,
    chartPeriod: Period.today,
    whose: 'own',
    period: Period.today,
    kinds: { own: 0, team: 0 },
  };
  /**
   * What `onNewDay` returned; calling it ends the listening. Undefined until the page is mounted.
   */
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = onNewDay(this._renew);
  }

  /**
   * Without this the listener would outlive the page and go on calling `_renew`.
   */
  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { chart, chartPeriod, whose, period, kinds } = this.state;
    // Made on each render, as the team's part of the second kind depends on `isTopRole()`. Its two
    // places are the values that `chart` may have.
    const kind = chartKinds();
    // Both cards share these, so a retry in either loads everything on show and not just that
    // card's part.
    const ways = { onTryAgain: this._load, onSeeAll: () => NavigationService.navigate('CommissionDataPage') };
    return (
      <View style={Styles.container}>
        {this.props.route.name === 'income' ? (
          <TopSpace />
        ) : (
          <NavBar white title={I18n.t('tab.income')} style={styles.top} />
        )}
        <PageScroll
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh navigation={this.props.navigation} onRefresh={this._load} />}
        >
          <Look value={lookOf(true)}>
            <View style={styles.head}>
              <View style={styles.aboveHead} />
              <IncomeHead />
              <TabStrip
                tabs={kind.map(({ tab }) => I18n.t(tab))}
                selected={chart}
                onPress={(index) => this.setState({ chart: index === 1 ? 1 : 0 })}
                plain
              />
            </View>
          </Look>
          <View style={styles.cards}>
            <ChartCard kind={kind[chart]} period={chartPeriod} onPeriod={this._chooseChartPeriod} {...ways} />
            <IncomeMenu />
            <StatisticsCard
              whose={whose}
              onWhose={(chosen) => this.setState({ whose: chosen })}
              period={period}
              onPeriod={this._choosePeriod}
              kind={kinds[whose]}
              onKind={(place) => this.setState({ kinds: { ...kinds, [whose]: place } })}
              {...ways}
            />
          </View>
        </PageScroll>
      </View>
    );
  }

  /**
   * An arrow function in a field, like the other handlers, so that `this` is still the page when a
   * card calls it.
   */
  _chooseChartPeriod = (chartPeriod: History['period']) => {
    this.setState({ chartPeriod });
    // Goes by the argument and not by `this.state`, which may still hold the former period, as
    // React can apply `setState` later.
    loadParts(this.props.navigation, earnings.in[chartPeriod], earnings.history[chartPeriod]);
  };

  /**
   * Loads no history, since only the chart draws a curve.
   */
  _choosePeriod = (period: Period) => {
    this.setState({ period });
    loadParts(this.props.navigation, earnings.in[period]);
  };

  /**
   * Besides the chosen periods this loads `thisMonth`, which only the ticker in the head shows.
   */
  _load = () => {
    const { chartPeriod, period } = this.state;
    // The `Set` drops doubles: today for the chart and the week for the statistics make three
    // parts, today for both makes two. `Period.all` is added for the ticker and the menu, which
    // need it whatever is chosen.
    const periods = new Set([chartPeriod, period, Period.all]);
    return loadParts(
      this.props.navigation,
      earnings.thisMonth,
      earnings.history[chartPeriod],
      ...[...periods].map((key) => earnings.in[key]),
    );
  };

  /**
   * On a new day 'today' and 'last 7 days' mean other dates, so the figures held are out of date.
   * Nothing is loaded while nobody is logged in.
   */
  _renew = () => UserModel.isLogin && this._load();
}

/** Stays under the phone's status bar while the page scrolls. */
const TopSpace = () => (
  <View style={[styles.top, { height: useSafeAreaInsets().top }]}>
    <WhiteStatusBar />
  </View>
);

/**
 * Shared by the top bar, the area above the head and the start of the gradient, so that no seam
 * shows between them.
 */
const HEAD_COLOR = '#5A1B38';
/** How far the first card reaches up into the dark head. */
const OVERLAP = 72;

/**
 * `OVERLAP` is used twice: the head gets 72 of empty space at its bottom, and the cards move up by
 * the same 72, so that they cover that space and not the tabs. With the padding of 12, the first
 * card begins 60 above the head's lower edge.
 */
const styles = StyleSheet.create({
  top: { backgroundColor: HEAD_COLOR },
  head: { paddingTop: 12, paddingBottom: OVERLAP, ...gradient(`linear-gradient(${HEAD_COLOR}, #1B1B22)`) },
  /** Seen while the page is pulled down. */
  aboveHead: { position: 'absolute', top: -400, left: 0, right: 0, height: 400, backgroundColor: HEAD_COLOR },
  cards: { gap: 12, marginTop: -OVERLAP, padding: 12 },
});
