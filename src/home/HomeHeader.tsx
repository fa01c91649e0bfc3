/*
 * Stacks the banner, `FollowView`, the entry cards and the campaigns above the product list. The
 * list's refresh reaches `onRefresh` here through a ref that `HomePage` holds, and goes on from
 * here to the parts that have refs of their own.
 */
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { countrySetting } from '@/app/country/CountrySetting';
import type { PageProps } from '@/app/navigation/Routes';
import { MyBanner } from './banner/MyBanner';
import { HomeCampaigns } from './campaigns/HomeCampaigns';
import { EntryCards } from './entries/EntryCards';
import { FollowView } from './entries/FollowView';
import { places } from './places';

/** What stands above the products. */
@observer
export class HomeHeader extends Component<Pick<PageProps<'home'>, 'navigation'>> {
  private banner = createRef<MyBanner>();
  private entries = createRef<EntryCards>();
  private campaigns = createRef<HomeCampaigns>();

  render() {
    const { navigation } = this.props;
    return (
      <View style={places.header}>
        {!AppModel.reviewing && <MyBanner ref={this.banner} siteId={1} navigation={navigation} style={places.banner} />}
        {countrySetting('hasFollows') && <FollowView />}
        <EntryCards ref={this.entries} />
        <HomeCampaigns ref={this.campaigns} navigation={navigation} />
      </View>
    );
  }

  onRefresh() {
    // A ref is null while its part isn't drawn, as the banner's is when `AppModel.reviewing`
    // holds, so that part is skipped. Nothing is awaited: the parts refresh side by side.
    for (const part of [this.entries, this.campaigns, this.banner]) part.current?.onRefresh();
  }
}
