/*
 * Finds out which post the route means, shows what is known of it at once, and loads the full one
 * for the current user. The kind of the post decides between the picture page and the video page;
 * until there is a post, a loading sign stands in. A successful answer replaces the known copy and
 * updates the shared counts. If nothing can be shown in the end, the user gets a message and is
 * led back.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf, NO_ANSWER } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { onceForEachUser, onceShown } from '@/app/navigation/whenShown';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { asNumber, asRecord } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Look, lookOf } from '@/ui/Look';
import { LoadingSign } from '@/ui/loading/LoadingSign';
import { NoMedia } from '@/ui/media/NoMedia';
import { NavBar } from '@/ui/NavBar';
import { Toast } from '@/ui/overlays/Toast';
import { CommunityApi } from '../CommunityApi';
import { postCounts } from '../postCounts';
import { renewTips } from '../readTips';
import { PostKind, type SocialNews } from '../records';
import { rights } from '../rights';
import { VideoPost } from '../video/VideoPost';
import { PicturePost } from './PicturePost';

type State = {
  /** At first what the list knew that led here. */
  post?: SocialNews;
};

/** A post in a page of its own, of whichever kind it is. */
export class PostPage extends Component<PageProps<'PostPage'>, State> {
  /**
   * Must stay above state, whose initial value calls _findKnown, which compares with this id.
   */
  private id = asNumber(this.props.route.params?.id);
  state: State = { post: this._findKnown() };
  private load = onlyLatest(CommunityApi.getPost);
  private stopListening?: () => void;

  componentDidMount() {
    // The function may run again for another user, so it has to cope with a post that is already
    // shown. What it returns ends the listening on unmount.
    this.stopListening = onceForEachUser(this.props.navigation, this._loadForUser);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { navigation, route } = this.props;
    const { post } = this.state;
    const props = { navigation, route, taskId: asNumber(route.params?.taskId) };
    if (post?.resourceType === PostKind.pictures) return <PicturePost post={post} {...props} />;
    if (post?.resourceType === PostKind.video) return <VideoPost post={post} {...props} />;
    // Reached without a post, or with one of another kind. The loading sign needs an id and no
    // post; otherwise nothing is on its way, and NoMedia is shown.
    return (
      <Look.Provider value={lookOf(true)}>
        <View style={styles.page}>
          <NavBar white title="" />
          {this.id && !post ? <LoadingSign /> : <NoMedia />}
        </View>
      </Look.Provider>
    );
  }

  _findKnown() {
    // The list's copy counts only if it has the id that the route asks for.
    const item = asRecord(this.props.route.params?.item);
    return item && item.id === this.id ? item : undefined;
  }

  _loadForUser = async () => {
    const { id } = this;
    if (!id) return;
    rights().load('moderate');
    // Asked before the request goes out; the function it gives takes the post once the answer is
    // there.
    const learn = postCounts().ask();
    let post: SocialNews | null | undefined;
    try {
      post = await this.load(id);
      if (post) learn([post]);
      // Reads the copy from before the answer, so this has to come before setState puts the loaded
      // post in its place.
      if (this.state.post?.isRead === false) renewTips(); // whoever opens the pictures of a tip has read it
    } catch (failure) {
      // Without a connection the list's copy is enough: somebody may be writing a comment.
      if (failureOf(failure).code === NO_ANSWER) post = this.state.post;
    }
    // Empty after an empty answer, after a failure other than a lost connection, or when the
    // connection is lost and no copy was known.
    if (post) this.setState({ post });
    else onceShown(this.props.navigation, this._giveUp);
  };

  _giveUp = () => {
    Toast.info(I18n.t('error.serverErr'));
    NavigationService.goBack();
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
});
