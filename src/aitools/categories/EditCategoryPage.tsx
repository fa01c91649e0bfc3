/*
 * Edits the types and price range of one followed category, or deletes it. The category comes from
 * the route, unless `sentContent` still has what was sent for it. The sheets change only the
 * page's state; saving builds both the body for the server and the category as it will then be.
 * Saving and deleting meet in `_submit`, which brings the store in line and names this page's
 * route as the one to close.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { sentContent, submit } from '@/app/requests/submit';
import { sumOf } from '@/app/tools/money';
import { asList, asRecord } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { ChooseRowView } from '@/ui/forms/ChooseRowView';
import { FormRow } from '@/ui/forms/FormRow';
import { FormScroll } from '@/ui/forms/FormScroll';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { PageFoot } from '@/ui/PageFoot';
import { Text } from '@/ui/Text';
import { CategoryApi } from '../CategoryApi';
import type { CategorySubType, PriceBand, SelectedCategory } from '../records';
import { askForMain } from './askForMain';
import { categories } from './categories';
import { PriceSheet } from './PriceSheet';
import { bandText, isSameBand } from './priceRange';
import { SubTypeSheet } from './SubTypeSheet';

type State = { types: CategorySubType[]; price: PriceBand };

/** Narrows a followed category down to some of its types and to a price range, or gives it up. */
export class EditCategoryPage extends Component<PageProps<'EditCategoryPage'>, State> {
  /**
   * The next two fields and the state build on one another, so their order must stay. `known` is
   * what the route brought; without a usable id the page shows the empty state and no delete
   * button.
   */
  private known = asRecord(this.props.route.params?.data);
  /**
   * An edit that was sent earlier wins over the route's data, so the user finds their own input
   * again. After a deletion the content is null, and `??` falls back to the route's data.
   */
  private edited = sentContent<SelectedCategory | null>(nameOf(this.known?.id)) ?? this.known;
  /**
   * Missing prices pass through sumOf and missing types through asList, so that the sheets and
   * `_save` needn't check for them.
   */
  state: State = {
    types: asList(this.edited?.goodsTypeList),
    price: { minPrice: sumOf(this.edited?.minPrice), maxPrice: sumOf(this.edited?.maxPrice) },
  };

  render() {
    const { edited } = this;
    return (
      <View style={styles.page}>
        <NavBar
          title={I18n.t('aitools.editCategory')}
          renderRight={
            !!edited?.id && (
              <UIButtonWithImage
                source={require('@/res/aiTools/delete.png')}
                label={I18n.t('delete')}
                btnStyle={styles.delete}
                onPress={() => this._askToDelete(edited)}
              />
            )
          }
        />
        {edited?.id ? this._renderForm(edited) : <EmptyState />}
      </View>
    );
  }

  _renderForm(edited: SelectedCategory) {
    const { types, price } = this.state;
    return (
      <>
        <FormScroll>
          <FormRow text={I18n.t('aitools.categoryinfo')}>
            <Text style={styles.name}>{edited.categoryName}</Text>
          </FormRow>
          <ChooseRowView
            text={I18n.t('aitools.subCategory')}
            placeholder="--"
            value={types.map(({ goodsTypeName }) => goodsTypeName).join('\n')}
            onPress={() => this._chooseTypes(edited)}
          />
          <ChooseRowView
            text={I18n.t('aitools.priceRange')}
            placeholder="--"
            value={bandText(price)}
            onPress={() => this._choosePrice(edited)}
          />
        </FormScroll>
        <PageFoot>
          <MainButton title={I18n.t('save')} onPress={() => this._save(edited)} />
        </PageFoot>
      </>
    );
  }

  /** A category that is no longer offered keeps the types that it has. */
  _chooseTypes = ({ categoryId, goodsTypeList }: SelectedCategory) =>
    askForMain(this.props.navigation, (all) => {
      // Undefined when the category is no longer on offer; the sheet then lists the category's own
      // types instead.
      const known = all.find((category) => category.categoryId === categoryId)?.goodsTypeList;
      const onChange = (types: CategorySubType[]) => this.setState({ types });
      PageOverlay.show(
        <SubTypeSheet types={asList(known ?? goodsTypeList)} chosen={this.state.types} onChange={onChange} />,
      );
    });

  _choosePrice = ({ categoryId }: SelectedCategory) =>
    askForMain(this.props.navigation, (all) => {
      // Looked up in the offer alone: unlike the types, the bands have no fallback in the category
      // itself.
      const bands = asList(all.find((category) => category.categoryId === categoryId)?.priceList);
      const onChange = (price: PriceBand) => this.setState({ price });
      PageOverlay.show(<PriceSheet bands={bands} price={this.state.price} onChange={onChange} />, {
        enableBackgroundTouchClose: false,
      });
    });

  /**
   * `body` has just the ids and prices that the server takes. `saved` is the whole category with
   * the edits laid over it, fit to take its place in the store and to be compared with the
   * server's list.
   */
  _save(edited: SelectedCategory) {
    const { id } = edited;
    const { types, price } = this.state;
    const typeIdList = types.map(({ goodsTypeId }) => goodsTypeId);
    const body = { id, typeIdList, minPrice: sumOf(price.minPrice), maxPrice: sumOf(price.maxPrice) };
    const saved = { ...edited, ...price, goodsTypeList: types };
    this._submit(() => CategoryApi.update(body), id, saved);
  }

  /**
   * Nothing is sent until the user confirms.
   */
  _askToDelete = (edited: SelectedCategory) =>
    showCenterAlert({ title: I18n.t('aitools.deleteDesc'), confirm: () => this._delete(edited) });

  /**
   * Leaving out `saved` is what marks a deletion for `_submit`.
   */
  _delete({ id }: SelectedCategory) {
    this._submit(() => CategoryApi.delete({ id }), id);
  }

  /** Once it is done, the category is as it was `saved`, or no longer followed. The list shows that at once. */
  _submit(send: () => Promise<unknown>, id: number, saved?: SelectedCategory) {
    // `id` belongs to the followed record; `categoryId`, by which the sheets search the offer, is
    // another number.
    const isThis = (known: SelectedCategory) => known.id === id;
    submit(this.props.navigation, {
      name: nameOf(id),
      content: saved ?? null,
      send,
      // For a deletion `saved` is undefined, so it has arrived when the category is no longer
      // found. After a failure `renew` loads the list from the server, as the outcome is in doubt;
      // otherwise it puts `saved` into the store without asking.
      hasArrived: () => categories().confirm((followed) => isSame(followed.find(isThis), saved)),
      renew: (failure) => (failure ? categories().loadSelected() : categories().replace(id, saved)),
      closes: this.props.route,
      showSuccess: () => {}, // the list shows it
    });
  }
}

/**
 * Used both for sending and for `sentContent`. The two must agree, or an edit sent before wouldn't
 * be found when the page opens again.
 */
const nameOf = (id?: number) => `category ${id}`;

/**
 * With both at hand, prices and types decide. With one missing they differ, and with both missing
 * they are the same, which is the case of a finished deletion.
 */
const isSame = (known?: SelectedCategory, saved?: SelectedCategory) =>
  known && saved ? isSameBand(known, saved) && typesOf(known) === typesOf(saved) : known === saved;

/**
 * Sorted, so that the order of choosing doesn't count: types 3, 1 and 1, 3 both give "1,3". No
 * types give an empty text.
 */
const typesOf = ({ goodsTypeList }: SelectedCategory) =>
  asList(goodsTypeList)
    .map(({ goodsTypeId }) => goodsTypeId)
    .sort()
    .join();

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  delete: { width: 44, height: 44 },
  name: { paddingVertical: 12, lineHeight: 20, fontWeight: '500' },
});
