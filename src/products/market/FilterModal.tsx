import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { SCREEN_HEIGHT } from '@/app/ScreenMetrics';
import { getPriceUnit } from '@/app/tools/money';
import { BButton } from '@/ui/buttons/BButton';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { Modal } from '@/ui/overlays/Modal';
import { Sheet } from '@/ui/overlays/Sheet';
import { inOrder, NO_FILTER, type ProductFilter } from './filters';
import { RangeFields } from './RangeFields';
import { RangeSection } from './RangeSection';

type Props = { filter: ProductFilter; onChange: (filter: ProductFilter) => void };

/** The sheet that narrows the marketplace down. Nothing changes before its button is pressed. */
export class FilterModal extends Component<Props, ProductFilter> {
  state = this.props.filter;

  render() {
    const { price, rate, sales } = this.state;
    const changePrice = (price: ProductFilter['price']) => this.setState({ price });
    const changeRate = (rate: ProductFilter['rate']) => this.setState({ rate });
    return (
      <Sheet title={I18n.t('filter')}>
        <UIButtonWithSingleText
          text={I18n.t('reset')}
          btnStyle={styles.reset}
          textStyle={styles.resetText}
          onPress={() => this.setState(NO_FILTER)}
        />
        <ScrollView style={styles.sections} keyboardShouldPersistTaps="handled">
          <RangeSection title={I18n.t('price')} kind="price" range={price} onChange={changePrice}>
            <RangeFields kind="price" before={getPriceUnit()} range={price} onChange={changePrice} />
          </RangeSection>
          <RangeSection title={`${I18n.t('selection.rate')} (%)`} kind="rate" range={rate} onChange={changeRate}>
            <RangeFields kind="rate" after="%" range={rate} onChange={changeRate} />
          </RangeSection>
          <RangeSection
            title={I18n.t('selection.productSale')}
            kind="sales"
            range={sales}
            onChange={(sales) => this.setState({ sales })}
          />
        </ScrollView>
        <BButton title={I18n.t('component.seeResults')} onPress={this._confirm} style={styles.button} />
      </Sheet>
    );
  }

  _confirm = () => {
    const { price, rate, sales } = this.state;
    Modal.hide();
    this.props.onChange({ price: inOrder(price), rate: inOrder(rate), sales });
  };
}

const styles = StyleSheet.create({
  reset: { position: 'absolute', top: 0, left: 0, padding: 16 },
  resetText: { color: Colors.red_FA0C43 },
  sections: { maxHeight: SCREEN_HEIGHT * 0.6, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  button: { marginTop: 8, marginHorizontal: 16 },
});
