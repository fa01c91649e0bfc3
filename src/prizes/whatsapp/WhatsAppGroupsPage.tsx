/*
 * Lists WhatsApp groups in two parts under one scrolling list. `PagedList` asks `_load` for pages;
 * for the first page, `_load` also fetches the recommended groups and puts them into the state,
 * from which the header draws them. The remaining groups are returned to the list as its own rows.
 * Both requests go through `loadOpen`, which drops groups whose status isn't 1.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { gotoService } from '@/app/share/contact';
import { asList } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { PrizeApi } from '../PrizeApi';
import type { AffiliateGroup } from '../records';
import { WhatsAppGroupRow } from './WhatsAppGroupRow';

/** Unknown until they have come. */
type State = { recommended?: AffiliateGroup[] };

/** The WhatsApp groups in which creators help each other. */
export class WhatsAppGroupsPage extends Component<PageProps<'WhatsAppGroupsPage'>, State> {
  state: State = {};

  /**
   * The caption waits for the recommended groups to be known, but an empty array is enough for it.
   * `emptyKind` goes by their number instead: with at least one in the header, the page doesn't
   * claim to be empty when the list below has no rows.
   */
  render() {
    const { recommended } = this.state;
    return (
      <View style={styles.page}>
        <NavBar
          hideBottomLine
          title={I18n.t('active.group.navTitle')}
          style={styles.bar}
          renderRight={
            <UIButtonWithImage
              source={require('@/res/my/my_cs.png')}
              label={I18n.t('spoken.customerService')}
              btnStyle={styles.service}
              onPress={gotoService}
            />
          }
        />
        <PagedList
          api={this._load}
          header={this._renderHeader()}
          caption={recommended && <Title text="active.group.more" />}
          emptyKind={recommended?.length ? null : 'nothing_yet'}
          placeholder={<RowPlaceholders />}
          renderItem={renderGroup}
        />
      </View>
    );
  }

  /**
   * Before the first answer the default empty array leaves just the card, without a heading for
   * groups that aren't there.
   */
  _renderHeader() {
    const { recommended = [] } = this.state;
    return (
      <>
        <View style={styles.card}>
          <Text style={styles.description}>{I18n.t('active.group.joinDesc')}</Text>
          <Image source={require('@/res/activity/group_entry.png')} />
        </View>
        {recommended.length > 0 && <Title text="active.group.recommend" />}
        {recommended.map((group, index) => (
          <WhatsAppGroupRow key={index} group={group} />
        ))}
      </>
    );
  }

  /** The recommended groups stand above the others, so they come first. */
  _load = async (query: PageQuery) => {
    // Later pages skip this, so scrolling on doesn't fetch the recommended groups again. When this
    // request fails, the first page fails with it and the others aren't asked for.
    if (query.page === 1) {
      const { list } = await loadOpen({ page: 1, limit: 100, isRecommend: 1 });
      this.setState({ recommended: list });
    }
    // `isRecommend: 0` keeps the groups of the header from being asked for a second time.
    return loadOpen({ ...query, isRecommend: 0 });
  };
}

async function loadOpen(query: Parameters<typeof PrizeApi.listWhatsAppGroups>[0]) {
  const answer = await PrizeApi.listWhatsAppGroups(query);
  // The filter runs after the answer has come, so a page may hold fewer groups than its limit,
  // while the other fields of the answer stay as they were sent.
  return { ...answer, list: asList(answer?.list).filter(({ status }) => status === 1) };
}

const Title = ({ text }: { text: TextKey }) => (
  <Text style={styles.title} accessibilityRole="header">
    {I18n.t(text)}
  </Text>
);

/**
 * Stands outside the class so that it remains the same function from one render to the next.
 */
const renderGroup = ({ item }: { item: AffiliateGroup }) => <WhatsAppGroupRow group={item} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { backgroundColor: Colors.clear },
  service: { width: 44, height: 44 },
  card: {
    ...Styles.between,
    gap: 12,
    marginTop: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.red_fff2f2,
  },
  description: { flex: 1 },
  title: { ...Styles.size_16, marginTop: 16, marginBottom: 6, marginHorizontal: 16, fontWeight: '600' },
});
