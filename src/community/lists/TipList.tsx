import { Component, createRef, Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { asList } from '@/app/navigation/params';
import type { PageQuery } from '@/app/requests/Pager';
import { LList } from '@/ui/lists/LList';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import type { IntegralTask } from '../records';
import { ListLine } from './ListLine';
import { PictureTextCard } from './PictureTextCard';
import { PostCell } from './PostCell';
import { PostPlaceholders } from './PostPlaceholders';
import { valuedText } from './valuedText';

/** What newcomers should see first: posts on one subject, below a card that says what they are for. */
export class TipList extends Component {
  private list = createRef<LList<IntegralTask>>();
  private news = AppEventBus.register('refreshCommunityList', (which) => {
    if (which === 'REFRESHLISTNEWUSER') this.list.current?.renew();
  });

  componentWillUnmount() {
    this.news.remove();
  }

  render() {
    return (
      <LList
        ref={this.list}
        api={loadTips}
        pageSize={10}
        placeholder={<PostPlaceholders />}
        noType="no_task"
        ItemSeparatorComponent={ListLine}
        renderItem={renderTips}
      />
    );
  }
}

/** All come at once. Those whose posts are still to come aren't shown. */
async function loadTips(query: PageQuery) {
  const counts = postCounts();
  const list = asList((await CommunityApi.listTips(query)) ?? []).filter(
    ({ socialNewsVoList }) => socialNewsVoList?.length !== 0,
  );
  counts.learn(list.flatMap(({ socialNewsVoList }) => asList(socialNewsVoList)));
  return { list, totalPage: 1 };
}

const renderTips = ({ item }: { item: IntegralTask }) => <Tips {...item} />;

/** A text without "^" shows no value, even if there are some. */
function Tips({ id, integralTaskName, description, placeholderStrList, backgroundImageUrl, ...tips }: IntegralTask) {
  const text = valuedText(description, description?.includes('^') ? placeholderStrList : []);
  return (
    <View>
      <View style={styles.card}>
        <PictureTextCard title={integralTaskName} text={text} picture={backgroundImageUrl} />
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
