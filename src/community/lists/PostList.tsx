/*
 * Shows the recommended posts and, if there is one, a promotion above them. The two load apart:
 * CommunityList fetches its pages through loadPosts, while the promotion is held in a Remembered
 * that is loaded on mounting and read while rendering. _refresh ties them together, as
 * CommunityList calls it too when postsChanged arrives.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageQuery } from '@/app/requests/Pager';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { LoginHelper } from '@/app/session/LoginHelper';
import { asList } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Outline } from '@/ui/loading/Outline';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import type { ResourceNiche, SocialNews } from '../records';
import { rights } from '../rights';
import { CommunityList } from './CommunityList';
import { PictureTextCard } from './PictureTextCard';
import { PostCell } from './PostCell';
import { valuedText } from './valuedText';

/** What the server recommends, below a card that invites to a questionnaire. */
@observer
export class PostList extends Component {
  /**
   * An answer of null becomes {}, which _renderPromotion takes for data: it draws no outline any
   * more and, without isShow, no card either.
   */
  private promotion = new Remembered<ResourceNiche>(
    'user',
    'questionnaire',
    async () => (await CommunityApi.getPromotion()) ?? {},
  );

  componentDidMount() {
    succeeds(this.promotion.load());
  }

  render() {
    return (
      <CommunityList
        changedBy="postsChanged"
        api={loadPosts}
        onRefresh={this._refresh}
        header={this._renderPromotion()}
        renderItem={renderPost}
      />
    );
  }

  /**
   * Has three outcomes: an outline while there is neither data nor word that it is missing,
   * nothing if there is no promotion to show, or else the card. The outline is 100 high like the
   * card's least height, so that the posts below hardly move.
   */
  _renderPromotion() {
    const { data: promotion, missing } = this.promotion;
    if (!promotion && !missing) return <Outline width="auto" height={100} style={styles.promotion} />;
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

  /**
   * Where checkLogin() returns false, the press leads no further from here.
   */
  _answer(promotion: ResourceNiche) {
    if (LoginHelper.checkLogin()) NavigationService.navigate('QuestionnairePage', { data: promotion });
  }

  /**
   * Leaves the posts alone: CommunityList renews them itself before it calls this.
   */
  _refresh = () => {
    succeeds(this.promotion.load());
    rights().load('publish');
  };
}

async function loadPosts(query: PageQuery) {
  // ask() comes before the request, and the function that it returns gets the posts afterwards. If
  // the request fails, the error leaves here before anything is learnt.
  const learn = postCounts().ask();
  const result = await CommunityApi.listPosts(query);
  learn(asList(result?.list));
  return result;
}

const renderPost = ({ item }: { item: SocialNews }) => <PostCell post={item} />;

const styles = StyleSheet.create({
  promotion: { marginTop: 8, marginHorizontal: 16 },
});
