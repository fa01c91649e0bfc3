import { Component } from 'react';
import { View } from 'react-native';
import { asDecodedText, asNumber } from '@/app/navigation/params';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { Footer } from '@/ui/lists/Footer';
import { LList } from '@/ui/lists/LList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { renderProductCard } from '../card/HomeListItemView';
import { ProductPlaceholders } from '../card/ProductPlaceholders';
import { ProductApi } from '../ProductApi';
import { Sort } from './marketQuery';

/** The products of one category, in another order after each refresh. Links lead here. */
export class CategoryGoodsList extends Component<PageProps<'CategoryGoodsListPage'>> {
  private typeId = asNumber(this.props.route.params?.typeId);
  /** Mixes the products, for all pages alike: 0 at first, then what each refresh draws. */
  private randValue?: number;

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={asDecodedText(this.props.route.params?.title) ?? ''} />
        {this.typeId === undefined ? (
          <Footer noType="no_searchData" />
        ) : (
          <LList
            api={this._load}
            noType="no_searchData"
            placeholder={<ProductPlaceholders />}
            renderItem={renderProductCard}
            numColumns={2}
            contentContainerStyle={{ paddingTop: 12 }}
          />
        )}
      </View>
    );
  }

  _load = async ({ page }: PageQuery) => {
    const { typeId, randValue: before } = this;
    const randValue = page > 1 || before === undefined ? (before ?? 0) : Math.floor(Math.random() * 100);
    const query = { page, limit: 10, sort: Sort.newest, typeId, randValue };
    const answer = await ProductApi.api_good_list(query);
    this.randValue = randValue; // after a failed refresh the old list goes on as it began
    return answer;
  };
}
