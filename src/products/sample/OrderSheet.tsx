import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AddressApi } from '@/addresses/AddressApi';
import { changeOf, isSameAddress } from '@/addresses/addressForm';
import { addrFromJson } from '@/addresses/addressText';
import type { AddressRecord } from '@/addresses/records';
import { NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { type Showable, whenBack } from '@/app/navigation/whenShown';
import { askFirst } from '@/app/requests/askFirst';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { whenSettled } from '@/app/requests/submit';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsSku } from '../records';
import { PointsView } from './PointsView';

type Props = {
  sku: GoodsSku;
  isFree: boolean;
  /** Where the sample goes unless the user chooses another address. Missing when it failed to load. */
  address?: AddressRecord;
  page: Showable;
  /** Fulfils when the order is answered, however that went. */
  onOrder: (address: AddressRecord) => Promise<unknown>;
};

type State = {
  /** Null when the user has none any more. */
  address?: AddressRecord | null;
  /** Whether the address may have been changed or deleted since it was read. */
  isOutdated: boolean;
  ordering: boolean;
};

/** The last step of an order: where the sample goes, and what it costs. */
export class OrderSheet extends Component<Props, State> {
  state: State = { address: this.props.address, isOutdated: false, ordering: false };
  private read = onlyLatest(async (id: number) => {
    await whenSettled(changeOf({ id })); // it may still be in the making
    return AddressApi.get(id);
  });
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = whenBack(this.props.page, this._readAgain);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { sku, isFree } = this.props;
    const { address, ordering } = this.state;
    const isComplete = address?.name && address.number && address.addr;
    return (
      <Sheet
        title={I18n.t('goods.orderDetail')}
        foot={
          <>
            {!isFree && <PointsView price={sku.price} />}
            <MainButton
              title={I18n.t('goods.confirmSubmission')}
              disabled={!isComplete || ordering}
              onPress={this._confirm}
            />
          </>
        }
      >
        <UIButton style={styles.address} onPress={this._selectAddress}>
          <View style={styles.lines}>
            <Text style={styles.heading}>{I18n.t('goods.address')}</Text>
            {address ? (
              <>
                <Text>{`${address.name} ${address.number}`}</Text>
                <Text style={styles.place} numberOfLines={2}>
                  {addrFromJson(address.addr)}
                </Text>
              </>
            ) : (
              <Text style={styles.place}>
                {I18n.t(address === null ? 'goods.addShippingAddress' : 'component.loadFailed')}
              </Text>
            )}
          </View>
          <Image source={require('@/res/home/arrow_right.png')} />
        </UIButton>
      </Sheet>
    );
  }

  _selectAddress = () => NavigationService.navigate('AddrList', { callback: this._choose });

  /** Who leaves the list by its arrow has chosen nothing. */
  _choose = (address?: AddressRecord) => {
    if (address?.name) this.setState({ address });
  };

  /**
   * What was corrected on another page is shown, and what was deleted there is gone: null. Without an answer the address
   * stays.
   */
  _readAgain = async () => {
    const { address } = this.state;
    if (!address?.id) return address;
    this.setState({ isOutdated: true });
    const answer = await this.read(address.id).catch((failure: RequestFailure) => failure);
    if (answer instanceof RequestFailure && (answer.code === NO_ANSWER || answer.needsUser)) return;
    const known = answer instanceof RequestFailure || !answer?.name ? null : answer;
    this.setState({ address: known, isOutdated: false });
    return known;
  };

  /** An address that may be outdated is read first. If it has changed, the user has to see that before they order. */
  _confirm = async () => {
    const { address, isOutdated } = this.state;
    if (!address) return;
    this.setState({ ordering: true });
    const reading = isOutdated ? this._readAgain() : Promise.resolve(address);
    await askFirst(this.props.page, reading, (known) => {
      if (known === undefined) return Toast.info(I18n.t('error.netTimeout'));
      if (known && isSameAddress(known, address)) return this.props.onOrder(known);
    });
    this.setState({ ordering: false });
  };
}

const styles = StyleSheet.create({
  address: {
    ...Styles.row,
    gap: 12,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Colors.gray_F7F7F7,
  },
  lines: { flex: 1, gap: 6 },
  heading: { fontWeight: '600' },
  place: { ...Styles.size_12, color: Colors.gray_666 },
});
