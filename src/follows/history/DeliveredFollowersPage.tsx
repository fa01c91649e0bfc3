import { observer } from 'mobx-react';
import { Component } from 'react';
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { CountedTabs } from '@/app/requests/CountedTabs';
import { asRecord } from '@/app/tools/untrusted';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { FollowApi, type Sorted } from '../FollowApi';
import type { FollowingRecord } from '../records';
import { FollowerCard } from './FollowerCard';
import { FollowList } from './FollowList';
import { openFollower } from './followerSheets';

/** The followers that the user got for coins, and those who didn't stay. */
@observer
export class DeliveredFollowersPage extends Component<PageProps<'DeliveredFollowersPage'>> {
  private order = asRecord(this.props.route.params?.data);
  private tabs = new CountedTabs((tab, query: Sorted) =>
    FollowApi.listDelivered({ ...query, type: tab + 1, orderId: this.order?.id ?? '' }),
  );

  render() {
    const name = I18n.t('interlock.myFollow.follower');
    return (
      <View style={Styles.container}>
        <NavBar title={`${name} (${this.tabs.counts[0] ?? 0}/${this.order?.count ?? 0})`} />
        <FollowList
          navigation={this.props.navigation}
          names={[name, I18n.t('fail')]}
          tabs={this.tabs}
          renderFollow={this._renderFollower}
        />
      </View>
    );
  }

  _renderFollower = (follower: FollowingRecord) => <FollowerCard follower={follower} onPress={this._open} />;

  _open = (follower: FollowingRecord) => openFollower(follower, this.props.navigation);
}
