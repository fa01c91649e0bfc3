/*
 * Lists the packages of followers that coins can buy, and leads to the earlier orders. The list
 * loads the packages through `packages`, and the title reads the same field to say whether the
 * balance is enough for one of them. Pressing a price hands the package to offerFollowers, which
 * checks the balance for itself.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { Remembered } from '@/app/requests/Remembered';
import { asList } from '@/app/tools/untrusted';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { BalanceList } from '../BalanceList';
import { Coins } from '../Coins';
import { coinsText } from '../coinsText';
import { FollowApi } from '../FollowApi';
import { PackageRow } from '../PackageRow';
import type { FollowingBuyConfig } from '../records';
import { canAfford, offerFollowers } from './offerFollowers';

/** Sells followers, who are paid with coins. */
@observer
export class ExchangePage extends Component<PageProps<'ExchangePage'>> {
  /**
   * Held in a field, so that title and list share one result and it survives each render.
   */
  private packages = new Remembered('everybody', 'follower_packages', FollowApi.listFollowerPackages);

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={this._findTitle()} hideBottomLine renderRight={<OrdersButton />} />
        <BalanceList api={() => this.packages.load()} renderItem={this._renderPackage} />
      </View>
    );
  }

  /** Whoever can't afford anything can only look. Until the prices are known, nobody knows who that is. */
  _findTitle() {
    // With 50 coins and packages for 50 and 100, one affordable package is enough for
    // 'interlock.swap'. If `missing` is set and there is no data, there is no package to afford,
    // and the title is 'interlock.coinUnEnough'.
    const { data, missing } = this.packages;
    if (!data && !missing) return '';
    // canAfford reads the balance during render, so the observer renders the title anew when the
    // balance changes.
    return I18n.t(asList(data?.list).some(canAfford) ? 'interlock.swap' : 'interlock.coinUnEnough');
  }

  /**
   * An arrow function in a field keeps `this` when the list calls it, and stays the same function
   * from render to render. The navigation goes along as the page that the question and the
   * exchange belong to.
   */
  _renderPackage = ({ item }: { item: FollowingBuyConfig }) => (
    <PackageRow
      price={<Coins count={item.goldCount} style={styles.price} />}
      label={`${item.followerCount} × Followers, ${coinsText(item.goldCount)}`}
      onBuy={() => offerFollowers(item, this.props.navigation)}
    >
      <View style={styles.followers}>
        <Image source={require('@/res/interlock/followers.png')} style={styles.picture} />
        <Text style={styles.name}>
          <Text style={styles.count}>{item.followerCount}</Text> × Followers
        </Text>
      </View>
    </PackageRow>
  );
}

/**
 * Navigates through NavigationService, so it needs nothing from the page.
 */
const OrdersButton = () => (
  <UIButtonWithSingleText
    text={I18n.t('interlock.orderHistory')}
    btnStyle={styles.orders}
    textStyle={Styles.size_12}
    onPress={() => NavigationService.navigate('FollowerOrdersPage')}
  />
);

/**
 * `count` is used on a Text within the Text of `name`, so it inherits whatever it doesn't set
 * itself.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  orders: { minHeight: 44, paddingHorizontal: 16 },
  followers: { ...Styles.row, flex: 1, gap: 8 },
  picture: { width: 40, height: 40 },
  name: { ...Styles.size_12, flexShrink: 1 },
  count: { ...Styles.size_20, fontWeight: '600' },
  price: { color: Colors.white },
});
