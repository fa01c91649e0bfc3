/*
 * Edits a draft of the campaign filter in a sheet. The draft is the component's own state: scales,
 * number fields and the reset button change nothing else. Confirming checks the typed ranges,
 * closes the sheet and only then hands the draft to the parent.
 */
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { getPriceUnit } from '@/app/tools/money';
import { RangeSection } from '@/products/market/RangeSection';
import { ResetButton } from '@/products/market/ResetButton';
import { MainButton } from '@/ui/buttons/MainButton';
import { RangeFields } from '@/ui/forms/RangeFields';
import { isReversed } from '@/ui/forms/ranges';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { type CampaignFilter, NO_FILTER, SCALES } from './campaignFilter';

type Props = { filter: CampaignFilter; onChange: (filter: CampaignFilter) => void };

/** Narrows the campaigns down by what they ask for. Nothing changes before the sheet's button is pressed. */
export class CampaignFilterSheet extends Component<Props, CampaignFilter> {
  /**
   * Makes this.context the function that closes the sheet, which _confirm calls.
   */
  static contextType = CloseOverlay;
  /**
   * Read once, when the sheet is mounted: a filter prop that changes later is not taken over.
   * setState replaces single keys of the draft and leaves the parent's object untouched.
   */
  state = this.props.filter;

  render() {
    const { followers, level, sales } = this.state;
    // Shared by the scale and the fields below it, so both edit the same range and show the same
    // values.
    const changeFollowers = (followers: CampaignFilter['followers']) => this.setState({ followers });
    const changeSales = (sales: CampaignFilter['sales']) => this.setState({ sales });
    return (
      <Sheet
        title={I18n.t('filter')}
        heading={<ResetButton onPress={() => this.setState(NO_FILTER)} />}
        foot={<MainButton title={I18n.t('component.seeResults')} onPress={this._confirm} />}
      >
        <RangeSection
          title={I18n.t('goods.followers')}
          scale={SCALES.followers}
          range={followers}
          onChange={changeFollowers}
        >
          <RangeFields range={followers} onChange={changeFollowers} />
        </RangeSection>
        <RangeSection
          title={I18n.t('mission.accountLevel')}
          scale={SCALES.level}
          range={level}
          onChange={(level) => this.setState({ level })}
        />
        <RangeSection title={I18n.t('mission.taskGMV')} scale={SCALES.sales} range={sales} onChange={changeSales}>
          <RangeFields before={getPriceUnit()} range={sales} onChange={changeSales} />
        </RangeSection>
      </Sheet>
    );
  }

  _confirm = () => {
    // The level isn't checked: it is set by its scale alone, while followers and sales can also be
    // typed. A reversed range leaves the sheet open with its draft.
    const { followers, sales } = this.state;
    if (isReversed(followers) || isReversed(sales)) return Toast.info(I18n.t('aitools.priceTip'));
    const close = this.context as () => boolean;
    // The parent hears of the filter only if close returned true, so a second press while that
    // isn't so changes nothing.
    if (close()) this.props.onChange(this.state);
  };
}
