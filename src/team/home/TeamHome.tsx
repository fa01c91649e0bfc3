import { observer } from 'mobx-react';
import { Component, createRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppEventBus } from '@/app/events/AppEventBus';
import { I18n } from '@/app/I18n';
import { onNewDay } from '@/app/navigation/onNewDay';
import { type Showable, whenShown } from '@/app/navigation/whenShown';
import { loadParts } from '@/app/requests/loadParts';
import { onlyLatest } from '@/app/requests/onlyLatest';
import type { CountedPage, PageQuery } from '@/app/requests/Pager';
import { formatDate } from '@/app/tools/dates';
import { earnings } from '@/income/earnings';
import { PeriodBar } from '@/income/PeriodBar';
import { getTeamPeriods, Period } from '@/income/periods';
import type { IncomeStats } from '@/income/records';
import { Colors } from '@/ui/Colors';
import { type TickerLine, TickerView } from '@/ui/display/TickerView';
import { PinnedList } from '@/ui/lists/PinnedList';
import { TryAgain } from '@/ui/loading/TryAgain';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { FIRST_ORDER, type Order, sortedBy } from '../order';
import type { LowerUserInfo } from '../records';
import type { MembersQuery } from '../TeamApi';
import { MemberPlaceholders } from '../views/MemberPlaceholders';
import { SortChips } from '../views/SortChips';
import { teamNews } from './teamNews';

type Props = {
  navigation: Showable;
  title: string;
  /** At the right of the title: what a leader has to know. */
  rules: ReactNode;
  /** The leader, and the team as it stands. */
  head: ReactNode;
  /** Over the figures of a period. */
  figuresTitle: string;
  /** Below it, in place of the time that they were last brought up to date. */
  note?: string;
  /** They are missing while they are on their way. */
  renderFigures: (figures?: IncomeStats) => ReactNode;
  /** Which members to see, and what they are sorted by, in the order of the server's numbers. */
  tabs: readonly string[];
  columns: readonly string[];
  loadMembers: (query: MembersQuery) => Promise<CountedPage<LowerUserInfo>>;
  renderMember: (row: { item: LowerUserInfo }) => ReactElement;
};

type State = {
  news: TickerLine[];
  period: Period;
  tab: number;
  order: Order;
  /** Counts the choices of a tab, an order or a period: each begins the list anew. */
  visit: number;
};

/** The home of everybody who leads a team: how it stands, what it has earned in a period, and its members. */
@observer
export class TeamHome extends Component<Props, State> {
  state: State = { news: [], period: Period.all, tab: 0, order: FIRST_ORDER, visit: 0 };
  private list = createRef<PinnedList<LowerUserInfo>>();
  private getNews = onlyLatest(teamNews);
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    this._loadFigures();
    this.stopListening = [
      whenShown(this.props.navigation, this._loadNews),
      AppEventBus.register('teamChanged', this._refresh).remove,
      AppEventBus.register('sharesChanged', this._refreshList).remove,
      onNewDay(this._refresh),
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { title, rules, renderMember } = this.props;
    return (
      <View style={Styles.container}>
        <NavBar title={title} hideBottomLine renderRight={rules} />
        <PinnedList
          ref={this.list}
          header={this._renderHeader()}
          pinned={this._renderChoices()}
          query={this.state.visit}
          api={this._loadMembers}
          keyOf="userId"
          onRefresh={this._refreshOthers}
          emptyKind="no_affiliate"
          placeholder={<MemberPlaceholders />}
          renderItem={renderMember}
        />
        <News lines={this.state.news} />
      </View>
    );
  }

  _renderHeader() {
    const { head, figuresTitle, note = lastUpdate(), renderFigures } = this.props;
    const { period } = this.state;
    const { data, missing } = earnings.in[period];
    return (
      <View style={styles.header}>
        {head}
        <View style={styles.card}>
          <PeriodBar
            title={figuresTitle}
            note={note}
            period={period}
            periods={getTeamPeriods()}
            onChoose={(period) => this._choose({ period }, this._loadFigures)}
          />
          {missing ? <TryAgain onPress={this._loadFigures} /> : renderFigures(data?.stats)}
        </View>
      </View>
    );
  }

  _renderChoices() {
    const { tabs, columns } = this.props;
    const { tab, order } = this.state;
    return (
      <>
        <TabStrip plain tabs={tabs} selected={tab} onPress={(tab) => this._choose({ tab })} />
        <SortChips columns={columns} order={order} onSort={(order) => this._choose({ order })} />
      </>
    );
  }

  _choose(choice: Partial<State>, andThen?: () => void) {
    this.setState(({ visit }) => ({ ...(choice as State), visit: visit + 1 }), andThen);
  }

  _loadMembers = (query: PageQuery) => {
    const { tab, order, period } = this.state;
    return this.props.loadMembers({ ...query, lowerType: tab, ...sortedBy(order), filterType: period });
  };

  /** Those of the period, and of all time for how the team stands. */
  _loadFigures = () => {
    const periods = new Set([this.state.period, Period.all]);
    return loadParts(this.props.navigation, ...[...periods].map((period) => earnings.in[period]));
  };

  _loadNews = () =>
    this.getNews().then(
      (news) => this.setState({ news }),
      () => {}, // what was new a moment ago may stay
    );

  _refreshOthers = () => {
    this._loadFigures();
    this._loadNews();
  };

  _refreshList = () => this.list.current?.refresh();

  _refresh = () => {
    this._refreshList();
    this._loadFigures();
  };
}

/** Come late, and at the foot they move nothing that is read or pressed. */
function News({ lines }: { lines: readonly TickerLine[] }) {
  const paddingBottom = useSafeAreaInsets().bottom;
  return <TickerView lines={lines} height={44} color={Colors.red_FA0C43} style={[styles.news, { paddingBottom }]} />;
}

/** Until it is known, a blank keeps its line. */
function lastUpdate() {
  const time = formatDate(earnings.in[Period.all].data?.stats.statisticalTime, 'YYYY/M/DD');
  return time ? `${I18n.t('team.lastUpdateOn')}: ${time}` : '\u00a0';
}

const styles = StyleSheet.create({
  news: { backgroundColor: '#FFE9ED' },
  header: { gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  card: { ...Styles.card, gap: 10 },
});
