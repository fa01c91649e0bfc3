/*
 * Keeps one value per attribute group in `choice` and derives the rest from it on each render: the
 * matching variant, its price, and which values can be pressed. A press goes through `_choose`
 * into the state, the next render looks the variant up again, and the button in the foot hands it
 * to `onConfirm`. Groups and choice are tied by position alone: entry 1 of `choice` belongs to
 * `groups[1]`.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { getPrice, sumOf } from '@/app/tools/money';
import { Picture } from '@/ui/display/Picture';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsInfo, GoodsSku } from '../records';
import { PointsView } from './PointsView';
import { SkuValue } from './SkuValue';
import { type AttributeGroup, type Choice, chosenSku, firstChoice, groupsOf, isOffered } from './skuChoice';

type Props = { product: GoodsInfo; isFree: boolean; onConfirm: (sku: GoodsSku) => void };

/** Lets the user choose which variant of a product they want as a sample. */
export class SkuPicker extends Component<Props, { choice: Choice }> {
  /**
   * Read once, when the instance is made: a later `product` prop changes the heading but not the
   * variants. The initializers run from top to bottom and each uses the one before, so their order
   * matters.
   */
  private skuList = this.props.product.skuList ?? [];
  private groups = groupsOf(this.skuList);
  state = { choice: firstChoice(this.groups) };

  /**
   * The product's price range stands in whenever the variant's price gives no text, as while the
   * choice is incomplete.
   */
  render() {
    const { product, isFree, onConfirm } = this.props;
    // Undefined until every attribute of some variant is matched: with a colour and a size to
    // choose, `['Red', undefined]` leads to none.
    const sku = chosenSku(this.skuList, this.state.choice);
    // Counts for free samples too: a price that sums to 0 keeps the button disabled. `sku &&` in
    // `onPress` separately ensures that `onConfirm` gets a variant.
    const hasPrice = sumOf(sku?.price) !== 0;
    return (
      <Sheet
        heading={
          <View style={styles.product}>
            <Picture url={product.productImage} askWidth={300} style={styles.picture} />
            <View style={styles.words}>
              <Text numberOfLines={2}>{product.productName}</Text>
              <Text style={styles.price}>
                {getPrice(sku?.price) || getPrice(product.saleMinPrice, product.saleMaxPrice)}
              </Text>
            </View>
          </View>
        }
        foot={
          <>
            {!isFree && <PointsView price={sku?.price} />}
            <SheetButton
              title={I18n.t(isFree ? 'goods.applyFreeSample' : 'goods.swapNow')}
              disabled={!hasPrice}
              onPress={() => sku && onConfirm(sku)}
            />
          </>
        }
      >
        {this.groups.map(this._renderGroup)}
      </Sheet>
    );
  }

  /**
   * An arrow function, because `map` calls it without `this`. The index that `map` passes is also
   * the group's place in `choice`.
   */
  _renderGroup = ({ name, values }: AttributeGroup, place: number) => {
    const { choice } = this.state;
    return (
      <View key={name} style={styles.group} role="radiogroup" aria-label={name}>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.values}>
          {values.map(({ valueName, skuImg }) => (
            <SkuValue
              key={valueName}
              valueName={valueName}
              skuImg={skuImg}
              selected={choice[place] === valueName}
              disabled={!isOffered(this.skuList, choice, place, valueName)}
              onPress={() => this._choose(place, valueName)}
            />
          ))}
        </View>
      </View>
    );
  };

  /** A second press takes the choice back. */
  _choose(place: number, valueName: string) {
    // Starts from the state that `setState` passes in, so presses handled in one batch build on
    // each other. `map` keeps the length, and with it each value's place.
    this.setState(({ choice }) => ({
      choice: choice.map((chosen, index) => {
        if (index !== place) return chosen;
        // From `['Red', undefined]`, pressing 'M' in group 1 gives `['Red', 'M']`; pressing it
        // again gives `['Red', undefined]`.
        return chosen === valueName ? undefined : valueName;
      }),
    }));
  }
}

/**
 * `flex: 1` confines `words` to the width beside the picture, so a long name wraps there.
 */
const styles = StyleSheet.create({
  product: { flexDirection: 'row', gap: 12, marginTop: 16, marginBottom: 8, marginLeft: 16, marginRight: 52 },
  picture: { width: 108, height: 108, borderRadius: 4 },
  words: { flex: 1, gap: 8 },
  price: { ...Styles.size_16, fontWeight: '600' },
  group: { gap: 10, paddingVertical: 8 },
  name: { fontWeight: '500' },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
