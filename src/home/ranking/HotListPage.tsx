/*
 * Shows a ranking of products for a chosen period and category. Both choices live in the page's
 * state: the tabs set the period, and a modal sets the category. Render turns them into the two
 * codes for HomeApi and joins these into the list's query, so that a change of either gives the
 * list a new query. The rows take their rank from their position in the list.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import type { TextKey } from '@/i18n/Translations';
import { ProductRowPlaceholders } from '@/products/card/ProductRowPlaceholders';
import { SelectCategoryModal } from '@/products/market/SelectCategoryModal';
import type { GoodsType } from '@/products/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Modal } from '@/ui/overlays/Modal';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { HomeApi } from '../HomeApi';
import type { HotRankItem } from '../records';
import { HotProductRow } from './HotProductRow';

/** The times that sales are counted in, each with the server's code. */
const periods: { name: TextKey; type: number }[] = [
  { name: 'day', type: 1 },
  { name: 'week', type: 2 },
  { name: 'month', type: 3 },
  { name: 'all', type: 0 },
];

/**
 * The period is a position in periods, not the server's code. The category is the list that the
 * modal hands back, empty when none is chosen.
 */
type State = { period: number; category: GoodsType[] };

/** The products that sell best. */
export class HotListPage extends Component<PageProps<'HotListPage'>, State> {
  state: State = { period: 0, category: [] };

  render() {
    const { period, category } = this.state;
    // The tab's position and the code differ: position 0 is "day" with code 1, and position 3 is
    // "all" with code 0. A position without an entry also gives 0.
    const type = periods[period]?.type ?? 0;
    // The last entry of the chosen list is the one that filters. An empty list gives undefined, so
    // the query for today is then "1 undefined", which differs from that of any category.
    const typeId = category.at(-1)?.id;
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('home.hot.navTitle')} hideBottomLine />
        <View style={styles.bar}>
          <TabStrip
            tabs={periods.map(({ name }) => I18n.t(name))}
            selected={period}
            onPress={(period) => this.setState({ period })}
            style={styles.periods}
          />
          {this._renderFilter()}
        </View>
        <PagedList
          query={`${type} ${typeId}`}
          api={(query: PageQuery) => HomeApi.listRanking({ ...query, type, typeId })}
          keyOf="goodsId"
          placeholder={<ProductRowPlaceholders />}
          emptyKind="nothing_yet"
          renderItem={this._renderProduct}
          contentContainerStyle={styles.list}
        />
      </View>
    );
  }

  _renderFilter() {
    // Text and arrow share the colour, red while a category is chosen.
    const color = this.state.category.length > 0 ? Colors.red_FA0C43 : Colors.gray_999;
    return (
      <UIButton style={styles.filter} onPress={this._chooseCategory}>
        <Text style={{ color }}>{I18n.t('filter')}</Text>
        <Image source={require('@/res/my/team/trig_down_arrow.png')} tintColor={color} style={styles.arrow} />
      </UIButton>
    );
  }

  /**
   * The index starts at 0, so the first row has rank 1. Whether the row is of all time is judged
   * by the code, so periods can be reordered without touching this.
   */
  _renderProduct = ({ item, index }: { item: HotRankItem; index: number }) => (
    <HotProductRow product={item} rank={index + 1} ofAllTime={periods[this.state.period]?.type === 0} />
  );

  _chooseCategory = () => {
    // Replaces the whole list, so the modal has to hand back the complete choice rather than a
    // change to it.
    const onChange = (category: GoodsType[]) => this.setState({ category });
    // The modal gets the choice as it is at opening, so it can start from there.
    Modal.show(<SelectCategoryModal categoryList={this.state.category} onChange={onChange} />);
  };
}

/**
 * The strip takes the width that the filter leaves, as it grows from a basis of 0 and the filter
 * keeps its own size.
 */
const styles = StyleSheet.create({
  bar: { ...Styles.between, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2, backgroundColor: Colors.white },
  periods: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  filter: { ...Styles.row, gap: 2, height: 44, paddingHorizontal: 16 },
  arrow: { width: 16, height: 16 },
  list: { paddingTop: 8 },
});
