import { Component } from 'react';
import type { AddressRecord } from '@/addresses/records';
import { NO_ANSWER, type RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { getScoreRuleList } from '@/app/tools/scoreRules';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { RootTop } from '@/ui/overlays/RootTop';
import { ProductApi } from '../ProductApi';
import type { GoodsInfo, GoodsSku } from '../records';
import { explainRefusal } from './explainRefusal';
import { findAddress } from './findAddress';
import { OrderSheet } from './OrderSheet';
import { pointsOf } from './pointsOf';
import { SkuPicker } from './SkuPicker';

type Props = {
  product: GoodsInfo;
  navigation: PageProps<'GoodDetail'>['navigation'];
  onRefresh: () => void;
};

/** Leads from the choice of a variant to the ordered sample, be it free or for points. */
export class SampleOrdering extends Component<Props> {
  /** A sheet of the page's own: it is still there when the user comes back from their addresses. */
  private sheet = new Overlay();

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  choose = (isFree: boolean) =>
    RootTop.show(
      <SkuPicker
        product={this.props.product}
        isFree={isFree}
        onConfirm={(sku) => (isFree ? this._askWhere(sku, true) : this._pay(sku))}
      />,
    );

  _pay(sku: GoodsSku) {
    if ((UserModel.userInfo.score ?? 0) >= pointsOf(sku.price)) return this._askWhere(sku, false);
    const seeRules = () => NavigationService.navigate('RuleWithMapPage', getScoreRuleList());
    showAlert({
      img: require('@/res/popup/score.png'),
      title: I18n.t('goods.unEnoughPoint'),
      text: I18n.t('goods.sellToEarnPoint'),
      buttons: [{ title: I18n.t('goods.checkRule'), onPress: seeRules }],
    });
  }

  _askWhere = oneAtATime(async (sku: GoodsSku, isFree: boolean) => {
    const address = await LoadingToast.during(findAddress().catch(() => undefined));
    if (!this.props.navigation.isFocused()) return;
    if (address === null) return this._askForAddress(() => this._askWhere(sku, isFree));
    this.sheet.show(
      <OrderSheet
        sku={sku}
        isFree={isFree}
        address={address}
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

  _order = oneAtATime(async ({ id }: GoodsSku, isFree: boolean, { addr, name, number }: AddressRecord) => {
    const order = { goodsSkuId: id, receiveAddr: addr, receiveName: name, receiveNumber: number };
    const request = isFree ? ProductApi.api_receive_free_receive(order) : ProductApi.api_receive_save(order);
    const failure = await LoadingToast.during(request).then(
      () => undefined,
      (failure: RequestFailure) => failure,
    );
    const mayHaveArrived = !failure || failure.code === NO_ANSWER;
    // Only a refused order for points can be sent again as it is: what may have arrived would be paid twice.
    if (mayHaveArrived || isFree) this.sheet.hide();
    if (mayHaveArrived) updateUserInfo(); // the points may be fewer now
    const { navigation, onRefresh } = this.props;
    if (failure) explainRefusal(failure.code, isFree, navigation);
    else if (navigation.isFocused()) showOrdered();
    if (failure && isFree) onRefresh();
  });
}

const showOrdered = () =>
  showAlert({
    img: require('@/res/popup/cart_success.png'),
    title: I18n.t('goods.applySuccess'),
    text: I18n.t('goods.waitReview'),
    buttons: [{ title: I18n.t('goods.sure'), onPress: () => NavigationService.navigate('ApplyList') }],
  });
