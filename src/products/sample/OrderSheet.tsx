import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AddressApi } from '@/addresses/AddressApi';
import { addrFromJson } from '@/addresses/addressText';
import type { AddressRecord } from '@/addresses/records';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { BButton } from '@/ui/buttons/BButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsSku } from '../records';
import { PointsView } from './PointsView';

type Props = {
  sku: GoodsSku;
  isFree: boolean;
  /** Where the sample goes unless the user chooses another address. */
  address?: AddressRecord;
  /** Fulfils when the order is answered, however that went. */
  onOrder: (address: AddressRecord) => Promise<void>;
};

type State = { address?: AddressRecord; ordering: boolean };

/** The last step of an order: where the sample goes, and what it costs. */
export class OrderSheet extends Component<Props, State> {
  state: State = { address: this.props.address, ordering: false };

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
            <BButton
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
              <Text style={styles.place}>{I18n.t('goods.addShippingAddress')}</Text>
            )}
          </View>
          <Image source={require('@/res/home/arrow_right.png')} />
        </UIButton>
      </Sheet>
    );
  }

  _selectAddress = () => NavigationService.navigate('AddrList', { callback: this._receiveAddress });

  /** Who leaves the list without a choice may have changed or deleted the address there. */
  _receiveAddress = async (chosen?: AddressRecord) => {
    const { address } = this.state;
    if (chosen?.name || !address?.id) return this.setState({ address: chosen });
    const known = await AddressApi.get(address.id).catch(() => undefined);
    this.setState({ address: known });
  };

  _confirm = async () => {
    const { address } = this.state;
    if (!address) return;
    this.setState({ ordering: true });
    await this.props.onOrder(address);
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
