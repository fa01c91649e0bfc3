import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { NavigationService } from '@/app/navigation/NavigationService';
import { asList } from '@/app/navigation/params';
import type { PageQuery } from '@/app/requests/Pager';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UIButton } from '@/ui/buttons/UIButton';
import { LList } from '@/ui/lists/LList';
import { CommunityApi } from '../CommunityApi';
import { eachOnce } from '../eachOnce';
import { postCounts } from '../postCounts';
import type { ResourceNiche, SocialNews } from '../records';
import { rights } from '../rights';
import { ListLine } from './ListLine';
import { PictureTextCard } from './PictureTextCard';
import { PostCell } from './PostCell';
import { PostPlaceholders } from './PostPlaceholders';
import { valuedText } from './valuedText';

type State = { promotion?: ResourceNiche | null };

/** What the server recommends, below a card that invites to a questionnaire. */
export class PostList extends Component<object, State> {
  state: State = {};
  private list = createRef<LList<SocialNews>>();
  private news = AppEventBus.register('refreshCommunityList', (which) => {
    if (which === 'REFRESHLIST') this.list.current?.renew();
  });

  componentDidMount() {
    this._loadPromotion();
  }

  componentWillUnmount() {
    this.news.remove();
  }

  render() {
    return (
      <LList
        ref={this.list}
        api={loadPosts}
        pageSize={10}
        arrange={eachOnce}
        onRefresh={this._refresh}
        header={this._renderPromotion()}
        placeholder={<PostPlaceholders />}
        noType="no_task"
        ItemSeparatorComponent={ListLine}
        renderItem={renderPost}
      />
    );
  }

  _renderPromotion() {
    const { promotion } = this.state;
    if (promotion?.isShow !== true || !promotion.content) return undefined;
    const { title, content, placeholderStrList, backgroundImageUrl } = promotion;
    return (
      <UIButton style={styles.promotion} onPress={() => this._answer(promotion)}>
        <PictureTextCard
          title={title}
          text={valuedText(content, placeholderStrList)}
          picture={backgroundImageUrl}
          numberOfLines={3}
        />
      </UIButton>
    );
  }

  _answer(promotion: ResourceNiche) {
    if (LoginHelper.checkLogin()) NavigationService.navigate('QuestionPage', { data: promotion });
  }

  _refresh = () => {
    this._loadPromotion();
    rights().load('publish');
  };

  /** Without an answer the card stays as it was. */
  _loadPromotion() {
    CommunityApi.postResourceNiche({ resourceNicheCode: 'COMMUNITY' }).then(
      (promotion) => this.setState({ promotion }),
      () => {},
    );
  }
}

async function loadPosts(query: PageQuery) {
  const counts = postCounts();
  const result = await CommunityApi.listPosts(query);
  counts.learn(asList(result?.list));
  return result;
}

const renderPost = ({ item }: { item: SocialNews }) => <PostCell post={item} />;

const styles = StyleSheet.create({
  promotion: { marginTop: 8, marginHorizontal: 16 },
});
