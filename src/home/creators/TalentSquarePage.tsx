/*
 * Shows the ranked creators in a paged list, with a tab for all categories followed by one for
 * each category. The categories are loaded once on mounting and kept in state next to the selected
 * tab. That tab is the list's query, and _load turns it into a category id when a page is asked
 * for. Tabs and ids come from the same array, so their positions differ by exactly one.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { MemberPlaceholders } from '@/team/views/MemberPlaceholders';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { PinnedList } from '@/ui/lists/PinnedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { HomeApi } from '../HomeApi';
import type { SquareCreator } from '../records';
import { loadCategoryTabs } from './categoryTabs';
import { SquareItem } from './SquareItem';

/**
 * Takes its type from loadCategoryTabs, so a change to what that returns is checked here too.
 */
type State = { categories: Awaited<ReturnType<typeof loadCategoryTabs>>; tab: number };

/** The creators who sell most, and what they sell. */
export class TalentSquarePage extends Component<PageProps<'TalentSquarePage'>, State> {
  /**
   * Until the categories arrive there is just the first tab, and the list can already load with
   * it.
   */
  state: State = { categories: [], tab: 0 };

  async componentDidMount() {
    // Merges into the state, so the selected tab stays. The new tabs are added behind the first,
    // whose position does not change.
    this.setState({ categories: await loadCategoryTabs() });
  }

  render() {
    const { categories, tab } = this.state;
    // The extra tab in front shifts the categories by one, which _load has to undo.
    const tabs = [I18n.t('home.square.hot'), ...categories.map(({ categoryName }) => categoryName)];
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('home.topChoiceCreator')} hideBottomLine />
        <PinnedList
          header={<Heading />}
          pinned={<TabStrip tabs={tabs} selected={tab} onPress={(tab) => this.setState({ tab })} />}
          query={tab}
          api={this._load}
          keyOf="tiktokUserName"
          placeholder={<MemberPlaceholders />}
          renderItem={renderCreator}
        />
      </View>
    );
  }

  /** The first tab is for all categories. */
  _load = (query: PageQuery) => {
    // Read at the time of the call, as the function itself stays the same from render to render.
    const { categories, tab } = this.state;
    // Tab 2 gives categories[1]. Tab 0 looks at index -1, which an array does not have, so
    // categoryId is undefined and no category is named.
    const categoryId = categories[tab - 1]?.categoryId;
    return HomeApi.listTopCreators({ ...query, categoryId });
  };
}

const Heading = () => (
  <PictureCard picture={require('@/res/home/square_bg.png')} aspectRatio={343 / 70} style={styles.heading}>
    <Text style={styles.title}>{I18n.t('home.square.followCreatorProduct')}</Text>
    <Text style={styles.text}>{I18n.t('home.square.tenTopCreator')}</Text>
  </PictureCard>
);

const renderCreator = ({ item }: { item: SquareCreator }) => <SquareItem creator={item} />;

/**
 * The right padding is a share of the width, so the texts stay clear of the same part of the
 * picture on any screen.
 */
const styles = StyleSheet.create({
  heading: {
    justifyContent: 'center',
    gap: 2,
    marginVertical: 8,
    marginHorizontal: 12,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: '23%',
    borderRadius: 10,
    backgroundColor: '#FFF9EA',
  },
  title: { ...Styles.size_12, fontWeight: '500' },
  text: { ...Styles.size_10, color: Colors.gray_808080 },
});
