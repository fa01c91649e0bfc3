/*
 * Lists the movements of the user's coins and renews the list when the balance in UserModel
 * changes. A MobX reaction watches the balance from mounting to unmounting and reaches the list
 * through its ref.
 */
import { reaction } from 'mobx';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import type { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { BalanceList } from '../BalanceList';
import { FollowApi } from '../FollowApi';
import type { GoldRecord } from '../records';
import { TitleView } from '../TitleView';
import { CoinRecordRow } from './CoinRecordRow';

/** The user's coins: how many there are, and how they came and went. */
export class CoinLedgerPage extends Component<PageProps<'CoinLedgerPage'>> {
  /**
   * Holds null while no list is mounted, hence the optional call in the reaction.
   */
  private list = createRef<PagedList<GoldRecord>>();
  private stopListening?: () => void;

  componentDidMount() {
    // A reaction doesn't run its effect for the value that it starts with, so opening the page
    // renews nothing; only a later, different balance does.
    this.stopListening = reaction(
      () => UserModel.userInfo.gold,
      () => this.list.current?.renew(), // what has changed the balance belongs on the list
    );
  }

  componentWillUnmount() {
    // Without this the reaction would outlive the page and keep hold of it.
    this.stopListening?.();
  }

  /**
   * GoldRecord has no id to tell rows apart by, so `keyOf` gets the record object.
   */
  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('interlock.coin')} hideBottomLine />
        <BalanceList
          ref={this.list}
          api={FollowApi.listCoinRecords}
          keyOf={itself}
          header={<TitleView title={I18n.t('interlock.coinDetail')} />}
          renderItem={renderRecord}
        />
      </View>
    );
  }
}

/** Two follows within a second look the same. */
const itself = (record: GoldRecord) => record;

const renderRecord = ({ item }: { item: GoldRecord }) => <CoinRecordRow record={item} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
