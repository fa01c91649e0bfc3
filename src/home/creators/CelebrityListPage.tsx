/*
 * Shows a paged list of creators under a banner and a pinned strip of kinds. The route may name
 * the kind to begin with; after that the selected tab is the state that drives everything. It is
 * both the list's query and the type sent to HomeApi, so a tab's position in kinds is also its
 * code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { asNumber } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { MemberPlaceholders } from '@/team/views/MemberPlaceholders';
import { PinnedList } from '@/ui/lists/PinnedList';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { MyBanner } from '../banner/MyBanner';
import { HomeApi } from '../HomeApi';
import type { CelebrityInfo } from '../records';
import { CelebrityItem } from './CelebrityItem';

/** The kinds of creators, in the order of their codes. */
const kinds: TextKey[] = ['home.square.hot', 'home.bareBeauty', 'home.infants', 'home.food', 'home.supplies'];

/** Creators to learn from. Banners and messages lead here. */
export function CelebrityListPage({ navigation, route }: PageProps<'CelebrityListPage'>) {
  // A parameter that gives no number counts as 0.
  const index = asNumber(route.params?.index) ?? 0;
  // An index outside the list falls back to the first kind: 3 opens food, while 7 or -1 finds no
  // entry and gives 0. This is the initial state, so a later change of the parameter does not move
  // the tab.
  const [kind, setKind] = useState(kinds[index] ? index : 0);
  return (
    <View style={Styles.container}>
      <NavBar title={I18n.t('home.contentCreator')} hideBottomLine />
      <PinnedList
        header={<MyBanner siteId={2} navigation={navigation} style={styles.banner} />}
        pinned={<TabStrip tabs={kinds.map((name) => I18n.t(name))} selected={kind} onPress={setKind} />}
        query={kind}
        api={(query: PageQuery) => HomeApi.listCelebrities({ ...query, type: kind })}
        placeholder={<MemberPlaceholders />}
        renderItem={renderCreator}
      />
    </View>
  );
}

/**
 * Kept outside the component so that it stays the same function when the page renders again.
 */
const renderCreator = ({ item }: { item: CelebrityInfo }) => <CelebrityItem creator={item} />;

const styles = StyleSheet.create({
  banner: { marginVertical: 8, marginHorizontal: 12 },
});
