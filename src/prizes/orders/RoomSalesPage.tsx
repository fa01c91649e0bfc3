/*
 * Shows a room's revenue above a paged list of the products sold. Loading the first page also
 * refreshes the room, whose remembered record feeds the head; later pages bring goods only. After
 * that refresh the user may get a notice about another room, the one in completedRoomId. The
 * component observes the record, so the head can change without a new page of goods.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { moneyText } from '@/app/tools/money';
import { asNumber } from '@/app/tools/untrusted';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { Colors } from '@/ui/Colors';
import { headerSize } from '@/ui/insets';
import { PinnedList } from '@/ui/lists/PinnedList';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PictureBar } from '@/ui/PictureBar';
import { RuleButton } from '@/ui/rules/RuleButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { PrizeApi } from '../PrizeApi';
import type { RoomOrderGoods } from '../records';
import { refreshRoom } from '../refreshRoom';
import { rememberRoom } from '../rememberRoom';
import { isUnderWay } from '../roomTasks';
import { tellOnce } from '../tellOnce';
import { RevenueHead } from './RevenueHead';
import { SoldGoodsCard } from './SoldGoodsCard';

/** The second task of a room: what the user has sold, and of which products. */
@observer
export class RoomSalesPage extends Component<PageProps<'RoomSalesPage'>> {
  /**
   * Makes this.context the safe area insets, from which render works out the height where the
   * list's title is pinned.
   */
  static contextType = SafeAreaInsetsContext;
  private roomId = asNumber(this.props.route.params?.roomId) ?? 0;
  /**
   * Has to come after roomId: fields are set in the order they are written, and above it the id
   * would still be undefined.
   */
  private room = rememberRoom(this.roomId);
  private scrolled = new ScrollOffset();

  render() {
    const title = I18n.t('active.orderStatus.myOrder');
    return (
      <View style={Styles.container}>
        <PinnedList
          navigation={this.props.navigation}
          api={this._load}
          query={this.roomId}
          header={<RevenueHead room={this.room.data?.room} />}
          pinned={<ListTitle />}
          pinnedAt={headerSize(this.context as { top: number }).height}
          scrolled={this.scrolled}
          placeholder={<ProductRowPlaceholders />}
          renderItem={renderGoods}
        />
        <PictureBar
          unshaded
          title={title}
          pictureTitle={title}
          scrolled={this.scrolled.value}
          fade={[110, 120]}
          renderRight={renderRules}
        />
      </View>
    );
  }

  /**
   * Goods and room are asked for at the same time, and the list gets its goods only when both are
   * through; if either rejects, the load fails. From page 2 on the second entry is just false,
   * which Promise.all lets pass.
   */
  _load = async (query: PageQuery) => {
    const [goods] = await Promise.all([
      PrizeApi.listSoldGoods({ ...query, roomId: this.roomId }),
      query.page === 1 && this._loadRoom(),
    ]);
    return goods;
  };

  /**
   * Refreshes the record behind the head, then tells of the completed room if there is one and
   * this room is still under way.
   */
  async _loadRoom() {
    const room = await refreshRoom(this.room, this.props);
    const roomId = room?.completedRoomId;
    // Without a refreshed room there is no id either, so this also ends the method when the
    // refresh gave nothing. Past this line the room is known to exist.
    if (!roomId || !isUnderWay(room)) return;
    tellOnce(room, this.props.navigation, {
      notice: 'orderDeleteAlert',
      // A function, so the completed room is requested only if tellOnce asks for the text. The
      // prize named is that of the completed room, not of the one on this page.
      findText: async () => {
        const wonRoom = await PrizeApi.getRoom({ roomId });
        return I18n.t('active.orderStatus.activeDesc', { name: moneyText(wonRoom?.award) });
      },
      button: I18n.t('active.orderStatus.ok'),
    });
  }
}

const ListTitle = () => (
  <View style={styles.listTitle}>
    <Text style={styles.title}>{I18n.t('active.orderStatus.productData')}</Text>
    <Text style={styles.note}>{I18n.t('active.order.uptate')}</Text>
  </View>
);

const renderGoods = ({ item }: { item: RoomOrderGoods }) => <SoldGoodsCard goods={item} />;

const renderRules = (tintColor: string) => (
  <RuleButton
    tintColor={tintColor}
    rules={{
      title: I18n.t('active.order.navTitle'),
      ruleList: [I18n.t('active.orderStatus.rule1'), I18n.t('active.orderStatus.rule2')],
    }}
  />
);

/**
 * The title needs a background of its own: the goods scroll on beneath it while it is pinned and
 * would show through. Its text may shrink, which leaves room for the note beside it.
 */
const styles = StyleSheet.create({
  listTitle: {
    ...Styles.between,
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    backgroundColor: Colors.main_background,
  },
  title: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  note: { ...Styles.size_10, color: Colors.gray_999 },
});
