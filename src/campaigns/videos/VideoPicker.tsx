/*
 * Shows the creator's new videos in a paged grid and keeps which are ticked, until the button
 * gives them to onConfirm. The title, the shade and the limit rest on one sum: videos handed in
 * before plus those ticked now. The choice lives in the component's state, so it lasts as long as
 * the sheet stays mounted.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TikTokVideo } from '@/app/tiktok/records';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { SendButton } from '@/ui/overlays/SendButton';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CampaignNote } from '../CampaignNote';
import type { NewVideos } from './NewVideos';
import { VideoChoice } from './VideoChoice';
import { VideoPlaceholders } from './VideoPlaceholders';

type Props = {
  /**
   * It remembers where each page begins, so the same object has to serve all pages of the list.
   */
  videos: NewVideos;
  /** How many videos the campaign asks for, and how many of them it has, or may accept yet. */
  wanted: number;
  handedIn: number;
  /** Says whether they are handed in. */
  onConfirm: (chosen: TikTokVideo[]) => Promise<boolean>;
};

/** Lets the user choose which of their TikTok videos to hand in. */
export class VideoPicker extends Component<Props, { chosen: TikTokVideo[] }> {
  state = { chosen: [] as TikTokVideo[] };

  render() {
    const { videos, wanted, onConfirm } = this.props;
    const { chosen } = this.state;
    return (
      <Sheet
        title={`${I18n.t('mission.selectVideo')} (${this._count()}/${wanted})`}
        height={0.85}
        foot={
          <>
            <SendButton title={I18n.t('confirm')} disabled={chosen.length === 0} onPress={() => onConfirm(chosen)} />
            <CampaignNote />
          </>
        }
      >
        <Text style={styles.rule}>{I18n.t('mission.mustRegist')}</Text>
        <View style={styles.panel}>
          <PagedList
            api={videos.load}
            numColumns={3}
            extraData={chosen}
            emptyKind="no_video"
            placeholder={<VideoPlaceholders />}
            renderItem={this._renderVideo}
            contentContainerStyle={styles.grid}
          />
        </View>
      </Sheet>
    );
  }

  /**
   * This function stays the same between renders, so a changed choice reaches the list through
   * extraData. Once the count is full, ticked cells are dim as well, but can still be pressed.
   */
  _renderVideo = ({ item }: { item: TikTokVideo }) => (
    <VideoChoice
      video={item}
      isChosen={this.state.chosen.some(({ id }) => id === item.id)}
      isDim={this._isFull()}
      onPress={() => this._choose(item)}
    />
  );

  /**
   * With 2 handed in and 3 ticked of 5 wanted, the title says 5/5 and nothing more can be ticked.
   */
  _count = () => this.props.handedIn + this.state.chosen.length;
  _isFull = () => this._count() >= this.props.wanted;

  /** A second press takes the choice back. */
  _choose(video: TikTokVideo) {
    const { chosen } = this.state;
    // Shorter than chosen just when the video was ticked. That case is tested before the limit, so
    // a choice can be taken back when the count is full.
    const others = chosen.filter(({ id }) => id !== video.id);
    if (others.length < chosen.length) this.setState({ chosen: others });
    else if (!this._isFull()) this.setState({ chosen: [...chosen, video] });
  }
}

const styles = StyleSheet.create({
  rule: { ...Styles.size_12, paddingHorizontal: 16, paddingBottom: 12, textAlign: 'center', color: Colors.gray_808080 },
  panel: { flex: 1, marginHorizontal: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: '#F8F9FA' },
  grid: { padding: 4 },
});
