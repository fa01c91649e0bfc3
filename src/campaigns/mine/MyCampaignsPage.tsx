/*
 * Shows the bonus header above four tabs, each with a paged list of the joined campaigns in one
 * status. Each list registers itself in `lists` under its status, and `_turn` notes which tab is
 * shown, so that coming back to the page renews that list alone. Loading a first page also
 * refreshes the user's info, from which the header takes its figures.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenBack } from '@/app/navigation/whenShown';
import type { PageQuery } from '@/app/requests/Pager';
import { updateUserInfo } from '@/app/session/refreshUser';
import type { TextKey } from '@/i18n/Translations';
import { PagedList } from '@/ui/lists/PagedList';
import { Styles } from '@/ui/Styles';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import { CampaignApi } from '../CampaignApi';
import { CampaignPlaceholders } from '../CampaignPlaceholders';
import type { JoinedTask } from '../records';
import { BonusHeader } from './BonusHeader';
import { MyCampaignCard } from './MyCampaignCard';

/** Each tab's place is its `status`. */
const tabs: TextKey[] = ['all', 'mission.onGoing', 'completed', 'fail'];

/** The campaigns that the user takes part in, and what they bring. */
export class MyCampaignsPage extends Component<PageProps<'MyCampaignsPage'>> {
  /**
   * The index is the status, as in `tabs`: `lists[2]` belongs to 'completed'. An entry is missing
   * before its list has mounted and null after it has gone, so check before calling one.
   */
  private lists: (PagedList<JoinedTask> | null)[] = [];
  /**
   * A plain field rather than React state: only the listener below reads it, and turning to
   * another tab needn't render this page again.
   */
  private tab = 0;
  private stopListening?: () => void;

  // Whoever comes back from a campaign may have gone on in it.
  componentDidMount() {
    // The callback looks up `this.tab` when it runs, so it renews the list shown at that moment,
    // not the one shown when the page mounted.
    this.stopListening = whenBack(this.props.navigation, () => this.lists[this.tab]?.renew());
  }

  /**
   * Without this the listener could outlive the page and still reach for its lists.
   */
  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    return (
      <View style={Styles.container}>
        <BonusHeader />
        <ScrollTab
          plain
          titles={tabs.map((title) => I18n.t(title))}
          renderPage={this._renderList}
          onTabChanged={this._turn}
        />
      </View>
    );
  }

  _renderList = (status: number) => (
    <PagedList
      ref={(list) => {
        // React calls this with null when the list unmounts, which clears the entry.
        this.lists[status] = list;
      }}
      api={(query: PageQuery) => this._load({ ...query, status })}
      placeholder={<CampaignPlaceholders />}
      contentContainerStyle={styles.list}
      emptyKind="no_campaign"
      onEmptyPress={() => NavigationService.navigate('CampaignListPage')}
      renderItem={renderCampaign}
    />
  );

  /** What the campaigns bring changes with them. */
  async _load(query: PageQuery & { status: number }) {
    // If this throws, the user's info isn't asked for either, and the failure goes on to the list.
    const answer = await CampaignApi.listMine(query);
    // Further pages come from scrolling on, so only the first one counts as a fresh look. The call
    // isn't awaited: the list gets its answer without waiting for the header's figures.
    if (query.page === 1) updateUserInfo();
    return answer;
  }

  /**
   * An arrow function, as `ScrollTab` gets it without its object and `this` must still be the
   * page.
   */
  _turn = (tab: number) => {
    this.tab = tab;
  };
}

/**
 * Stands outside the class, so every list gets the same function at each render.
 */
const renderCampaign = ({ item }: { item: JoinedTask }) => <MyCampaignCard joined={item} />;

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
});
