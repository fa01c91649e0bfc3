/*
 * Edits a private copy of the marketplace filter and hands it back in one piece. The copy starts
 * from the filter prop, each section replaces its own range in it, and the reset button empties
 * all three. Chips and typed fields of a section share one range and one handler, so either shows
 * what the other has set. Only _confirm passes the copy on, through onChange.
 */
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import { RangeFields } from '@/ui/forms/RangeFields';
import { inOrder } from '@/ui/forms/ranges';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { NO_FILTER, type ProductFilter, SCALES } from './filters';
import { RangeSection } from './RangeSection';
import { ResetButton } from './ResetButton';

type Props = { filter: ProductFilter; onChange: (filter: ProductFilter) => void };

/** The sheet that narrows the marketplace down. Nothing changes before its button is pressed. */
export class FilterModal extends Component<Props, ProductFilter> {
  /**
   * Taken once, when the sheet is mounted, so a later change of the prop doesn't reach it.
   */
  state = this.props.filter;

  render() {
    const { price, rate, sales } = this.state;
    const changePrice = (price: ProductFilter['price']) => this.setState({ price });
    const changeRate = (rate: ProductFilter['rate']) => this.setState({ rate });
    return (
      <Sheet
        title={I18n.t('filter')}
        heading={<ResetButton onPress={() => this.setState(NO_FILTER)} />}
        foot={<SheetButton title={I18n.t('component.seeResults')} onPress={this._confirm} />}
      >
        <RangeSection title={I18n.t('price')} scale={SCALES.price} range={price} onChange={changePrice}>
          <RangeFields before={getPriceUnit()} range={price} onChange={changePrice} />
        </RangeSection>
        <RangeSection title={`${I18n.t('selection.rate')} (%)`} scale={SCALES.rate} range={rate} onChange={changeRate}>
          <RangeFields limit={100} after="%" range={rate} onChange={changeRate} />
        </RangeSection>
        <RangeSection
          title={I18n.t('selection.productSale')}
          scale={SCALES.sales}
          range={sales}
          onChange={(sales) => this.setState({ sales })}
        />
      </Sheet>
    );
  }

  _confirm = () => {
    const { price, rate, sales } = this.state;
    // Price and rate may have been typed, so they go through inOrder before they leave. Sales has
    // only presets and goes out as it is.
    this.props.onChange({ price: inOrder(price), rate: inOrder(rate), sales });
  };
}
