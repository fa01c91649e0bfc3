/*
 * Lists the coin packages for the phone's store and starts buying the one whose price is pressed.
 * From mounting to unmounting creditPurchases runs beside it, bound to the page's navigation,
 * while buyCoins does the buying. The agreement stands at the foot, outside the list.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { moneyText } from '@/app/tools/money';
import { AgreementNote } from '@/app/web/AgreementNote';
import { phoneStore } from '@/platform/phoneStore';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { BalanceList } from '../BalanceList';
import { Coins } from '../Coins';
import { coinsText } from '../coinsText';
import { FollowApi } from '../FollowApi';
import { PackageRow } from '../PackageRow';
import type { TopupConfig } from '../records';
import { buyCoins } from './buyCoins';
import { creditPurchases } from './creditPurchases';

/** Sells coins, which are paid in the phone's store. */
export class TopUpPage extends Component<PageProps<'TopUpPage'>> {
  /**
   * What creditPurchases returned; undefined until the page has mounted.
   */
  private stopCrediting?: () => void;

  componentDidMount() {
    // Started on mounting, ahead of any press on a price. It also takes up what the store still
    // holds unfinished, such as a cash payment that has come through since the last visit.
    this.stopCrediting = creditPurchases(this.props.navigation);
  }

  componentWillUnmount() {
    this.stopCrediting?.();
  }

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('interlock.refill')} hideBottomLine />
        <BalanceList api={loadPackages} navigation={this.props.navigation} renderItem={this._renderPackage} />
        <PageFoot>
          <AgreementNote
            agreement="recharge"
            agree={I18n.t('interlock.recharge1')}
            link={I18n.t('interlock.recharge2')}
            rest={I18n.t('interlock.recharge3')}
            style={styles.note}
          />
        </PageFoot>
      </View>
    );
  }

  /**
   * A field with an arrow function, so that `this.props` is still reached when the list calls it.
   * Price and label format the same amount with moneyText and so agree.
   */
  _renderPackage = ({ item }: { item: TopupConfig }) => (
    <PackageRow
      price={<Text style={styles.price}>{moneyText(item.amount)}</Text>}
      label={`${coinsText(item.goldCount)}, ${moneyText(item.amount)}`}
      waitTime={1500}
      onBuy={() => buyCoins(item, this.props.navigation)}
    >
      <Coins count={item.goldCount} size={28} style={Styles.size_20} />
    </PackageRow>
  );
}

/**
 * Asks for the packages by the name of this phone's store. Outside the class it remains the same
 * function on every render.
 */
const loadPackages = () => FollowApi.listCoinPackages(phoneStore.name);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  price: { fontWeight: '600', color: Colors.white },
  note: { textAlign: 'center' },
});
