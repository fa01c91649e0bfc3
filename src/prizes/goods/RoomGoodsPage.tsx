/*
 * Shows a room's required products and, once the showcase task is done, further ones below them in
 * the same list. Page 1 first loads the room and the required products; `_load` then returns only
 * further products, and `_arrange` puts the headings and required rows in front. Presses on "add"
 * are kept in `added` until the server's next answer replaces them. While the task is unfinished,
 * the back key, the bar's arrow and the swipe are all held back by the same check.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { takeBackKey } from '@/app/navigation/takeBackKey';
import type { PageQuery, PageResult } from '@/app/requests/Pager';
import { Remembered } from '@/app/requests/Remembered';
import { asList, asNumber, asRecord } from '@/app/tools/untrusted';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { addToShowcase } from '@/products/showcase/addToShowcase';
import { Look, lookOf } from '@/ui/Look';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { PrizeApi } from '../PrizeApi';
import type { RoomGoods } from '../records';
import { refreshRoom } from '../refreshRoom';
import { rememberRoom } from '../rememberRoom';
import { isDone, isUnderWay } from '../roomTasks';
import { askToStay } from './askToStay';
import { GoodsRow } from './GoodsRow';
import { FurtherHeading, RequiredHeading } from './SectionHeadings';
import { ShowcaseHead, TOP_COLOR } from './ShowcaseHead';
import { showcaseStatus } from './showcaseStatus';

/**
 * The two strings stand for headings, so that headings and products can share one flat list.
 */
type Row = 'required' | 'further' | RoomGoods;

type State = {
  /** The numbers of the products that the user has gone to TikTok for since the last answer. */
  added: number[];
};

/**
 * An answer without further products. The required rows don't depend on it, as `_arrange` adds
 * them.
 */
const NOTHING: PageResult<Row> = { list: [], totalPage: 0 };

/** The first task of a room: its products for the showcase. Once all of these are there, the AI picks further ones. */
@observer
export class RoomGoodsPage extends Component<PageProps<'RoomGoodsPage'>, State> {
  /**
   * The initialisers run from top to bottom: `roomId` has to come before `room` and `required`,
   * which both use it at once.
   */
  state: State = { added: [] };
  private roomId = asNumber(this.props.route.params?.roomId) ?? 0;
  private room = rememberRoom(this.roomId);
  /**
   * Remembered per room, as the key carries its number. The limit is read when the request is
   * sent, not here, so the room has to be known by then.
   */
  private required = new Remembered('user', `room_goods_${this.roomId}`, () =>
    PrizeApi.listGoods({
      page: 1,
      limit: Number(this._knownRoom()?.requiredGoodsCount),
      roomId: this.roomId,
      isRequired: 1,
    }),
  );
  private stopBackKey?: () => void;

  componentDidMount() {
    this._guardSwipe();
    this.stopBackKey = takeBackKey(this.props.navigation, this._leave);
  }

  componentWillUnmount() {
    this.stopBackKey?.();
  }

  render() {
    return (
      <Look.Provider value={look}>
        <View style={styles.page}>
          <NavBar white title={I18n.t('active.smartPallet.navTitle')} style={styles.bar} onBackPress={this._leave} />
          <PagedList<Row>
            navigation={this.props.navigation}
            api={this._load}
            arrange={this._arrange}
            keyOf={keyOf}
            isHeading={isHeading}
            getItemType={typeOf}
            header={<ShowcaseHead />}
            placeholder={
              <>
                <RequiredHeading room={this._knownRoom()} />
                <ProductRowPlaceholders />
              </>
            }
            extraData={[this._knownRoom(), this.state.added]}
            renderItem={this._renderRow}
          />
        </View>
      </Look.Provider>
    );
  }

  /** What led here may know it already. */
  _knownRoom = () => this.room.data?.room ?? asRecord(this.props.route.params?.roomData);

  /** The further products come from the server page by page, and the others before the first page. */
  _load = async (query: PageQuery): Promise<PageResult<Row>> => {
    // Awaited, so that the check below judges by the room as the server has just described it.
    // Later pages rely on what page 1 has brought.
    if (query.page === 1) await this._loadTask();
    const room = this._knownRoom();
    if (!room || !isDone.showcase(room)) return NOTHING;
    return PrizeApi.listGoods({ ...query, roomId: this.roomId, isRequired: 0 });
  };

  /** The room says how many products it asks for. */
  async _loadTask() {
    const loading = refreshRoom(this.room, this.props);
    // Without a known room there is no `requiredGoodsCount`, and the limit would be `NaN`. With
    // one, the two requests can run side by side.
    if (!this._knownRoom()) await loading;
    await Promise.all([loading, this.required.load()]);
    // Cleared only after both answers are here. Earlier, a product just added would lose its mark
    // while the old data is still on show.
    this.setState({ added: [] });
    // The new answer may have finished the task, and then the swipe has to be free again.
    this._guardSwipe();
  }

  /**
   * With required products a, b, c and further ones x, y the rows are: required, a, b, c, further,
   * x, y. Without further products their heading is left out too, and before the required ones are
   * known there are no rows at all.
   */
  _arrange = (further: Row[]): Row[] => {
    const { data } = this.required;
    if (!data) return [];
    return ['required', ...asList(data.list), ...(further.length > 0 ? ['further' as const, ...further] : [])];
  };

  _renderRow = ({ item, index }: { item: Row; index: number }) => {
    if (item === 'required') return <RequiredHeading room={this._knownRoom()} />;
    if (item === 'further') return <FurtherHeading />;
    const required = asList(this.required.data?.list).length;
    // The heading has index 0, so with 3 required products these are at 1 to 3 and their index is
    // their place. The second heading is at 4, and the first further product at 5 gets place 5 - 3
    // - 1 = 1. A change to the order in `_arrange` has to be followed here.
    const isRequired = index <= required;
    const isAdded = this.state.added.includes(item.goodsId);
    return (
      <GoodsRow
        goods={item}
        place={isRequired ? index : index - required - 1}
        status={isRequired ? showcaseStatus(item, isAdded) : item.status}
        onAdd={() => this._add(item, isRequired)}
      />
    );
  };

  _add({ goodsId, productLink }: RoomGoods, isRequired: boolean) {
    // Builds on the previous state, so that two products added in quick succession are both kept.
    // The new array also changes `extraData`.
    const onAdded = () => this.setState(({ added }) => ({ added: [...added, goodsId] }));
    // Further products report nothing back, as their row shows the status that the server gives
    // and doesn't look at `added`.
    addToShowcase({ id: goodsId, productLink }, { onAdded: isRequired ? onAdded : undefined });
  }

  /**
   * A room that isn't known yet, or no longer under way, keeps nobody on the page.
   */
  _isUnfinished() {
    const room = this._knownRoom();
    return !!room && isUnderWay(room) && !isDone.showcase(room);
  }

  /** Whatever else leads back can ask first. */
  _guardSwipe = () => this.props.navigation.setOptions({ gestureEnabled: !this._isUnfinished() });

  /**
   * An arrow function, as it is handed to the back key and to the bar without its object.
   */
  _leave = () => {
    if (this._isUnfinished()) askToStay(NavigationService.goBack);
    else NavigationService.goBack();
  };
}

const isHeading = (row: Row) => typeof row === 'string';
/**
 * Gives "string" for headings and "object" for products, which keeps the two kinds of rows apart.
 */
const typeOf = (row: Row) => typeof row;
/**
 * Headings are their own keys. These are words and the products' keys are numbers, so they can't
 * clash.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : row.goodsId);

const look = lookOf(true);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: look.page },
  bar: { backgroundColor: TOP_COLOR },
});
