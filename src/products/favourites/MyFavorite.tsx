/*
 * Lists the user's favourites in two columns and lets several be chosen and deleted together. The
 * button in the bar switches choosing on and off, and the state of the whole page hangs on chosen:
 * undefined means plain browsing, an array, even an empty one, means choosing. Cards report taps
 * to _choose, and _delete sends the collected ids.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { wholeList } from '@/app/requests/wholeList';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { ProductPlaceholders } from '../card/ProductPlaceholders';
import { ProductApi } from '../ProductApi';
import type { GoodsCollect } from '../records';
import { FavouriteCard } from './FavouriteCard';

type State = {
  /** The ids of the favourites to delete, while some are being chosen. */
  chosen?: number[];
};

/** The products that the user keeps. Several can be deleted at once. */
export class MyFavorite extends Component<PageProps<'MyFavorite'>, State> {
  /**
   * Starts without chosen, and so in plain browsing.
   */
  state: State = {};

  render() {
    const { chosen } = this.state;
    return (
      <View style={Styles.container}>
        <NavBar
          title={I18n.t('my.myCollection')}
          renderRight={
            <UIButtonWithSingleText
              text={I18n.t(chosen ? 'cancel' : 'my.manage')}
              btnStyle={styles.manage}
              onPress={() => this.setState({ chosen: chosen ? undefined : [] })}
            />
          }
        />
        <PagedList
          api={ProductApi.listFavourites}
          navigation={this.props.navigation}
          pageSize={10}
          emptyKind="no_cart"
          placeholder={<ProductPlaceholders />}
          renderItem={this._renderCard}
          extraData={chosen}
          numColumns={2}
          contentContainerStyle={styles.list}
        />
        {chosen && (
          <PageFoot style={styles.bar}>
            <MainButton
              title={`${I18n.t('delete')} (${chosen.length})`}
              disabled={chosen.length === 0}
              onPress={this._delete}
            />
          </PageFoot>
        )}
      </View>
    );
  }

  /**
   * Reads the choice from the state, which the list can't see. That is why chosen also goes to the
   * list as extraData, so that its rows are drawn again after a tap. Outside choosing, the card
   * gets undefined and shows no check box.
   */
  _renderCard = ({ item, index }: { item: GoodsCollect; index: number }) => (
    <FavouriteCard
      favourite={item}
      index={index}
      chosen={this.state.chosen?.includes(item.id)}
      onChoose={this._choose}
    />
  );

  /**
   * Adds the id or takes it off again: from 3 and 5, a tap on 5 leaves 3, and a tap on 8 gives 3,
   * 5 and 8. It builds on the previous state, so quick taps don't undo one another.
   */
  _choose = (id: number) =>
    this.setState(({ chosen = [] }) => ({
      chosen: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
    }));

  _delete = () => {
    // Holds on to the ids as they are now. The request, the check and the clean-up below all use
    // this list, even if the choice changes meanwhile.
    const { chosen = [] } = this.state;
    // Passes undefined through, so a user who has left choosing before the answer isn't put back
    // into it.
    const others = (ids?: number[]) => ids?.filter((id) => !chosen.includes(id));
    submit(this.props.navigation, {
      name: 'favourites',
      content: chosen,
      send: () => ProductApi.deleteFavourites(chosen),
      // Goes through the whole list and not just its first page, since a chosen favourite may be
      // on any of them. It is true only if none of the sent ids is left.
      hasArrived: async () => (await wholeList(ProductApi.listFavourites)).every(({ id }) => !chosen.includes(id)),
      // Takes off just the ids that were sent. If 3 and 5 went out and 8 was tapped since, 8 stays
      // chosen. After a failure the choice stays, ready for another try.
      renew: (failure) => !failure && this.setState(({ chosen }) => ({ chosen: others(chosen) })),
      success: I18n.t('goods.removeCollection'),
      showSuccess: () => {}, // the list shows it
      refusal: () => I18n.t('goods.removeCollectionFailed'),
    });
  };
}

const styles = StyleSheet.create({
  manage: { height: 44, paddingHorizontal: 16 },
  list: { paddingTop: 12 },
  bar: { backgroundColor: Colors.white },
});
