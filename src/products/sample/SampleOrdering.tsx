/*
 * Starts with `choose`, which the owner of the component calls, and goes from the variant to the
 * address, the order sheet and the order itself. Points are compared with the price before the
 * address is looked for. The variant and `isFree` are handed from step to step instead of being
 * kept in state, so a step can be repeated with the same values, as happens after an address has
 * been added.
 */
import { Component } from 'react';
import type { AddressRecord } from '@/addresses/records';
import { NO_ANSWER } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { askFirst } from '@/app/requests/askFirst';
import { submit, whenSettled } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { getScoreRuleList } from '@/app/tools/scoreRules';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo, GoodsSku } from '../records';
import { explainRefusal } from './explainRefusal';
import { findAddress } from './findAddress';
import { OrderSheet } from './OrderSheet';
import { pointsOf } from './pointsOf';
import { SkuPicker } from './SkuPicker';

type Props = {
  product: GoodsInfo;
  navigation: PageProps<'ProductDetailPage'>['navigation'];
  onRefresh: () => void;
};

/** Leads from the choice of a variant to the ordered sample, be it free or for points. */
export class SampleOrdering extends Component<Props> {
  /** A sheet of the page's own: it is still there when the user comes back from their addresses. */
  private sheet = new Overlay();

  /**
   * Draws only the host of the sheet, so the component has to stay mounted for the order sheet to
   * appear.
   */
  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  /**
   * The picker goes into the overlay that pages share, while the order sheet that follows has its
   * own.
   */
  choose = (isFree: boolean) =>
    PageOverlay.show(
      <SkuPicker
        product={this.props.product}
        isFree={isFree}
        onConfirm={(sku) => (isFree ? this._askWhere(sku, true) : this._pay(sku))}
      />,
    );

  _pay(sku: GoodsSku) {
    // A balance equal to the price is enough: 500 points pay for 500. A missing score counts as 0.
    // This only spares a vain order, since the server can still refuse it.
    if ((UserModel.userInfo.score ?? 0) >= pointsOf(sku.price)) return this._askWhere(sku, false);
    // The rules are fetched on the tap, not when the alert opens.
    const seeRules = () => NavigationService.navigate('RulePage', getScoreRuleList());
    showAlert({
      img: require('@/res/popup/score.png'),
      title: I18n.t('goods.unEnoughPoint'),
      text: I18n.t('goods.sellToEarnPoint'),
      buttons: [{ title: I18n.t('goods.checkRule'), onPress: seeRules }],
    });
  }

  /** Once the order before has its outcome: who has left its sheet meanwhile may want the same, only elsewhere. */
  _askWhere = (sku: GoodsSku, isFree: boolean) =>
    askFirst(this.props.navigation, whenSettled(nameOf(sku, isFree)).then(findAddress), (address) => {
      // Null means that the user has no address; once one is added, the search starts over and can
      // find it. Undefined stands for an address that failed to load and goes on to the sheet,
      // where the user can still choose one.
      if (address === null) return this._askForAddress(() => this._askWhere(sku, isFree));
      this.sheet.show(
        <OrderSheet
          sku={sku}
          isFree={isFree}
          address={address}
          page={this.props.navigation}
          onOrder={(receiver) => this._order(sku, isFree, receiver)}
        />,
      );
    });

  _askForAddress(callback: () => void) {
    const addAddress = () => NavigationService.navigate('AddAddress', { callback });
    showAlert({
      img: require('@/res/nodata/no_data.png'),
      title: I18n.t('goods.noShippingInfo'),
      text: I18n.t('goods.addShippingAddress'),
      buttons: [{ title: I18n.t('goods.sure'), onPress: addAddress }],
    });
  }

  _order = (sku: GoodsSku, isFree: boolean, { addr, name, number }: AddressRecord) => {
    const { navigation, onRefresh } = this.props;
    const { id } = sku;
    const order = { goodsSkuId: id, receiveAddr: addr, receiveName: name, receiveNumber: number };
    // The promise is handed back to the order sheet, which keeps its button disabled until the
    // order has its outcome.
    return submit(navigation, {
      name: nameOf(sku, isFree),
      content: id,
      // Both kinds send the same order; only the endpoint differs.
      send: () => (isFree ? ProductApi.orderFreeSample(order) : ProductApi.orderSampleForPoints(order)),
      renew: (failure) => {
        // Success brings no failure, and NO_ANSWER leaves the outcome open, so neither is a
        // refusal. In both cases the sheet closes, as the order may have gone through.
        const isRefused = failure && failure.code !== NO_ANSWER;
        if (isFree || !isRefused) this.sheet.hide(); // a refused order for points can be sent again as it is
        // A free order that failed in any way, even without an answer, loads the product anew. An
        // order for points doesn't.
        if (isFree && failure) onRefresh();
        // Runs after every outcome, since the points may have been spent even when no answer came.
        updateUserInfo();
      },
      success: I18n.t('goods.applySuccess'),
      showSuccess: showOrdered,
      // The refusal is explained by its code and by the kind of order, because `isFree` is passed
      // along.
      refusal: ({ code }) => explainRefusal(code, isFree, navigation),
      proof: { title: I18n.t('my.mySample'), open: showRequests },
    });
  };
}

/** All orders for points go one after the other: the second one may cost more than is left. */
const nameOf = ({ id }: GoodsSku, isFree: boolean) => (isFree ? `free sample ${id}` : 'sample for points');

/**
 * Serves both as the way to check on an order and as the button of the success alert.
 */
const showRequests = () => NavigationService.navigate('SampleRequestsPage');

/**
 * The order is only placed by now, so its button leads to the requests, where its progress can be
 * followed.
 */
const showOrdered = () =>
  showAlert({
    img: require('@/res/popup/cart_success.png'),
    title: I18n.t('goods.applySuccess'),
    text: I18n.t('goods.waitReview'),
    buttons: [{ title: I18n.t('goods.sure'), onPress: showRequests }],
  });
