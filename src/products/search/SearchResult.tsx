/*
 * Lists the products found by one text, page by page in two columns, below a field for the next
 * search. Typing changes only `text`; `_search` copies it to `searched`, which reaches the list as
 * `query` and the request through `_load`. Keeping the two apart means that half-typed words
 * aren't searched for.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asDecodedText } from '@/app/tools/untrusted';
import { PagedList } from '@/ui/lists/PagedList';
import { Styles } from '@/ui/Styles';
import { renderProductCard } from '../card/ProductCard';
import { ProductPlaceholders } from '../card/ProductPlaceholders';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo } from '../records';
import { SearchInput } from './SearchInput';
import { searchHistory } from './searchHistory';

/** `text` is what stands in the field, `searched` what the products were found by. */
type State = { text: string; searched: string };

/** The products that were found, and a field to search again. */
export class SearchResult extends Component<PageProps<'SearchResult'>, State> {
  /**
   * Read from the route once, so later params don't reach the state. It stands before `state`
   * because that initializer uses it.
   */
  private asked = asDecodedText(this.props.route.params?.searchText) ?? '';
  state: State = { text: this.asked, searched: this.asked };
  private list = createRef<PagedList<GoodsInfo>>();

  render() {
    const { text, searched } = this.state;
    return (
      <View style={Styles.container}>
        <SearchInput searchText={text} onChangeText={(text) => this.setState({ text })} onSearch={this._search} />
        <PagedList
          ref={this.list}
          query={searched}
          api={this._load}
          pageSize={10}
          emptyKind="no_searchData"
          placeholder={<ProductPlaceholders />}
          renderItem={renderProductCard}
          numColumns={2}
          contentContainerStyle={styles.list}
        />
      </View>
    );
  }

  /**
   * The list's own fields are spread first, so `sort` and `productName` win over any of the same
   * name. `searched` is read at the time of the call, so each page is asked for with the current
   * text.
   */
  _load = (query: PageQuery) => ProductApi.list({ ...query, sort: 0, productName: this.state.searched });

  _search = () => {
    const { text, searched } = this.state;
    if (!text.trim()) return;
    // The same text leaves `query` as it is, so the list is told outright to renew itself. After
    // "cap", a search for "bag" reaches it as a new `query` instead.
    if (text === searched) this.list.current?.renew();
    this.setState({ searched: text });
    // Not waited for: the results don't depend on the history, and `add` catches its own errors.
    searchHistory.add(text);
  };
}

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
});
