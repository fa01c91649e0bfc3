/*
 * Shows groups of posts, each below its own card. loadTips fetches the groups, drops the empty
 * ones and passes their posts on to postCounts. The items of the list are groups, so CommunityList
 * puts its line only between these, and Tips draws the lines between the posts itself.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageQuery } from '@/app/requests/Pager';
import { asList } from '@/app/tools/untrusted';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import type { IntegralTask } from '../records';
import { CommunityList } from './CommunityList';
import { ListLine } from './ListLine';
import { PictureTextCard } from './PictureTextCard';
import { PostCell } from './PostCell';
import { valuedTip } from './valuedText';

/** What newcomers should see first: posts on one subject, below a card that says what they are for. */
export const TipList = () => <CommunityList changedBy="tipsChanged" api={loadTips} renderItem={renderTips} />;

/** All come at once. Those whose posts are still to come aren't shown. */
async function loadTips(query: PageQuery) {
  const learn = postCounts().ask();
  // Only a list that is there and empty drops its group. Where socialNewsVoList is missing,
  // undefined !== 0 holds, and the card stays without posts.
  const list = asList((await CommunityApi.listTips(query)) ?? []).filter(
    ({ socialNewsVoList }) => socialNewsVoList?.length !== 0,
  );
  learn(list.flatMap(({ socialNewsVoList }) => asList(socialNewsVoList)));
  // With a single page in total there is no second one to ask for.
  return { list, totalPage: 1 };
}

const renderTips = ({ item }: { item: IntegralTask }) => <Tips {...item} />;

/**
 * The group's id goes to each PostCell as its tips, which turns on the read mark. The local name
 * tips means the remaining fields, of which the posts are used.
 */
function Tips({ id, integralTaskName, description, placeholderStrList, backgroundImageUrl, ...tips }: IntegralTask) {
  return (
    <View>
      <View style={styles.card}>
        <PictureTextCard
          title={integralTaskName}
          text={valuedTip(description, placeholderStrList)}
          picture={backgroundImageUrl}
        />
      </View>
      {asList(tips.socialNewsVoList).map((post, index) => (
        <Fragment key={post.id}>
          {index > 0 && <ListLine />}
          <PostCell post={post} tips={id} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 16 },
});
