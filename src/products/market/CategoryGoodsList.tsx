/*
 * Lists the products of the category named in the route. Type and title come from outside the app
 * too, so both pass through a converter before use. Without a usable type the page shows its empty
 * state and asks for nothing. Otherwise the list asks _load for each page, and the mixture
 * supplies the random value that goes with the request.
 */
import { Component } from 'react';
import { View } from 'react-native';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asDecodedText, asNumber } from '@/app/tools/untrusted';
import { EmptyState } from '@/ui/lists/EmptyState';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { renderProductCard } from '../card/ProductCard';
import { ProductPlaceholders } from '../card/ProductPlaceholders';
import { Mixture } from '../Mixture';
import { ProductApi } from '../ProductApi';
import { Sort } from './marketQuery';

/** The products of one category, in another order after each refresh. Links lead here. */
export class CategoryGoodsList extends Component<PageProps<'CategoryGoodsList'>> {
  /**
   * Undefined when the route brings no number. The list isn't rendered then, so _load doesn't run
   * without a category.
   */
  private typeId = asNumber(this.props.route.params?.typeId);
  /**
   * One for the life of the page, so that all page requests go through the same mixture.
   */
  private mixture = new Mixture(0);

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={asDecodedText(this.props.route.params?.title) ?? ''} />
        {this.typeId === undefined ? (
          <EmptyState kind="no_searchData" />
        ) : (
          <PagedList
            api={this._load}
            pageSize={10}
            emptyKind="no_searchData"
            placeholder={<ProductPlaceholders />}
            renderItem={renderProductCard}
            numColumns={2}
            contentContainerStyle={{ paddingTop: 12 }}
          />
        )}
      </View>
    );
  }

  /**
   * The mixture gets the page number and calls back with the value to send, so the request itself
   * is made inside its callback.
   */
  _load = (query: PageQuery) =>
    this.mixture.load(query.page, (randValue) =>
      ProductApi.list({ ...query, sort: Sort.newest, typeId: this.typeId, randValue }),
    );
}
