/*
 * Collects a new post in its state, which has the very form that `PublishManager` takes. The route
 * brings the kind, the text and what was picked before, and the parts of the page change the state
 * through callbacks. The bar and the back key leave through the same question, and the swipe is
 * off while there is text. Publishing closes the page first and then hands the post over.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { takeBackKey } from '@/app/navigation/takeBackKey';
import { asList, asNumber, asText } from '@/app/tools/untrusted';
import type { MediaFile, PickedMedia } from '@/platform/PickedMedia';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { FormScroll } from '@/ui/forms/FormScroll';
import { NavBar } from '@/ui/NavBar';
import { showActions } from '@/ui/overlays/ActionSheet';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { Toast } from '@/ui/overlays/Toast';
import { PostKind } from '../records';
import { CoverView } from './CoverView';
import { mistakeIn } from './mistakeIn';
import type { NewPost } from './NewPost';
import { PictureStrip } from './PictureStrip';
import { PostTextInput } from './PostTextInput';
import { PublisherOnly } from './PublisherOnly';
import { PublishManager } from './PublishManager';
import { PublishRules } from './PublishRules';
import { MOST_PICTURES, pickPictures, wasPicked } from './pickMedia';

/** Where the user writes a post for pictures, or for a video. `PublishManager` sends it while they go on. */
export class PublishPage extends Component<PageProps<'PublishPage'>, NewPost> {
  /**
   * Fields are set in the order they are written, so this and `lostText` have to stand above
   * `state`, which reads both. Entries that `wasPicked` refuses are dropped.
   */
  private picked = asList(this.props.route.params?.dataList).filter(wasPicked);
  private lostText = PublishManager.lostText;
  /**
   * Type 1 is a video, and whatever else comes means pictures. A text from the route goes before a
   * lost one.
   */
  state = {
    kind: asNumber(this.props.route.params?.type) === 1 ? PostKind.video : PostKind.pictures,
    text: asText(this.props.route.params?.text) ?? this.lostText,
    media: this.picked,
    cover: this.picked[0]?.cover,
  };
  private stopBackKey?: () => void;

  componentDidMount() {
    // The page can open with a text, so the swipe is set before anything is typed. Later it is set
    // after each change, once the state has the new text.
    this._guardSwipe();
    this.stopBackKey = takeBackKey(this.props.navigation, this._leave);
  }

  componentWillUnmount() {
    this.stopBackKey?.();
  }

  render() {
    const { kind, text, media, cover } = this.state;
    return (
      <View style={styles.page}>
        <NavBar title="" hideBottomLine onBackPress={this._leave} />
        <PublisherOnly>
          <FormScroll contentContainerStyle={styles.form}>
            {kind === PostKind.pictures && (
              <PictureStrip
                pictures={media}
                onPress={this._askToRemove}
                onAdd={media.length < MOST_PICTURES ? this._addPictures : undefined}
              />
            )}
            <View style={styles.row}>
              <PostTextInput value={text} onChange={(text) => this.setState({ text }, this._guardSwipe)} />
              {kind === PostKind.video && <CoverView cover={cover} onPlay={this._play} onSelect={this._selectCover} />}
            </View>
            <View style={styles.foot}>
              <PublishRules />
              <MainButton title={I18n.t('community.upload')} onPress={this._publish} />
            </View>
          </FormScroll>
        </PublisherOnly>
      </View>
    );
  }

  _askToRemove = (picture: MediaFile) => {
    // Compares objects and not addresses, which works because the strip hands back the one it was
    // given. The list is read when the user confirms, not when the sheet opens.
    const remove = () => this.setState(({ media }) => ({ media: media.filter((other) => other !== picture) }));
    showActions([{ text: I18n.t('delete'), action: remove }]);
  };

  _addPictures = () => {
    // Adds to the list as it is when the pictures arrive, so a change made meanwhile isn't lost.
    const add = (pictures: PickedMedia[]) => this.setState(({ media }) => ({ media: [...media, ...pictures] }));
    pickPictures(this.props.navigation, add, this.state);
  };

  /**
   * Takes the first picture and leaves the video in `media` alone.
   */
  _selectCover = () => pickPictures(this.props.navigation, ([cover]) => this.setState({ cover }), this.state);

  _play = () => {
    const [video] = this.state.media;
    if (video) NavigationService.navigate('MediaViewerPage', { isVideo: true, url: video.uri, notDownload: true });
  };

  /** It would leave without a question. */
  _guardSwipe = () => this.props.navigation.setOptions({ gestureEnabled: !this.state.text });

  _leave = () => {
    // Only a text is worth a question: pictures alone are given up without one.
    if (!this.state.text) return this._finish();
    showCenterAlert({
      title: I18n.t('community.cancelPublish'),
      okText: I18n.t('ok'),
      cancelText: I18n.t('cancel'),
      // If the page has lost the focus by then, going back would close another one.
      confirm: () => this.props.navigation.isFocused() && this._finish(),
    });
  };

  _publish = () => {
    if (!this.props.navigation.isFocused()) return; // a second press
    // A job that has ended still counts until the store lets go of it, so the next post has to
    // wait that long too.
    const mistake = PublishManager.job ? 'community.publishing' : mistakeIn(this.state);
    if (mistake) return Toast.info(I18n.t(mistake));
    // Going back takes the focus, which stops a second press above. It also forgets the old lost
    // text before the new job can leave one. The state can still be read afterwards.
    this._finish();
    PublishManager.publish(this.state);
  };

  /** What was lost while the user has been here is left for the next page. */
  _finish() {
    if (this.lostText) PublishManager.forgetText();
    NavigationService.goBack();
  }
}

/**
 * The form fills at least the screen and its foot takes the spare height, which keeps the button
 * at the bottom below a short post.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  form: { flexGrow: 1, gap: 16, paddingTop: 8 },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: 16, paddingHorizontal: 16 },
});
