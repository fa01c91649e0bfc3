/*
 * Shows pictures and videos under tabs, keeps which ones are picked, and sends the picks to
 * DownloadManager. A press on a cell's checkbox goes through _pick into the list of its kind, and
 * the cell gets its place in that list back as a number. _save starts a download for each pick and
 * empties the list. The two kinds have separate lists, so switching tabs loses nothing and each
 * save button acts on its own kind.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { DownloadManager } from '@/app/downloads/DownloadManager';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';
import type { MaterialVideo, VideoType } from '../records';
import { videoCover } from '../videoCover';
import { MaterialCell } from './MaterialCell';
import { VideoTypes } from './VideoTypes';

/** What a brand gives creators to promote a product or a campaign with. */
export type Material = { imgList?: string[]; videoList?: MaterialVideo[]; videoTypeList?: VideoType[] };

type Kind = 'pictures' | 'videos';

type Props = {
  data: Material;
  /** In their order. */
  tabs: { kind: Kind; title: string }[];
  /** What a tab says that has nothing to offer, in place of the usual words. */
  emptyText?: string;
  /** Stands below the videos. */
  note?: string;
};

/**
 * A typeId of 0 means that no video type has been pressed yet.
 */
type State = { tab: number; typeId: number } & Record<Kind, string[]>;

/** Promotional pictures and videos. The user picks some, in any order, and saves them to the gallery. */
export class MaterialView extends Component<Props, State> {
  /** The kinds hold the addresses of what is picked. */
  state: State = { tab: 0, typeId: 0, pictures: [], videos: [] };

  render() {
    const { tabs } = this.props;
    const { tab } = this.state;
    return (
      <View>
        <TabStrip tabs={tabs.map(({ title }) => title)} selected={tab} onPress={(tab) => this.setState({ tab })} />
        {tabs[tab]?.kind === 'pictures' ? this._renderPictures() : this._renderVideos()}
      </View>
    );
  }

  _renderPictures() {
    const { imgList = [] } = this.props.data;
    if (imgList.length === 0) return this._renderEmpty();
    const imageUrls = imgList.map((url) => ({ url }));
    return (
      <>
        <View style={styles.grid}>
          {imgList.map((url, index) =>
            this._renderCell('pictures', index, url, url, () =>
              NavigationService.navigate('PreViewImagesPage', { imageUrls, index }),
            ),
          )}
        </View>
        {this._renderSave('pictures')}
      </>
    );
  }

  _renderVideos() {
    const { data, note } = this.props;
    const { videoList = [], videoTypeList = [] } = data;
    if (videoList.length === 0) return this._renderEmpty();
    // Until a type is pressed the first one counts. With types 7 and 9 and a state of 0, typeId is
    // 7 and only videos of type 7 are shown; with no types it is undefined and all videos are.
    const typeId = this.state.typeId > 0 ? this.state.typeId : videoTypeList[0]?.id;
    const shown = videoList.filter((video) => !typeId || video.typeId === typeId);
    return (
      <>
        <VideoTypes types={videoTypeList} selected={typeId} onPress={(typeId) => this.setState({ typeId })} />
        <View style={styles.grid}>
          {shown.map((video, index) =>
            this._renderCell('videos', index, video.videoUrl, videoCover(video), () =>
              NavigationService.navigate('MediaViewerPage', { isVideo: true, url: video.videoUrl }),
            ),
          )}
        </View>
        {this._renderSave('videos')}
        {note && <Text style={styles.note}>{note}</Text>}
      </>
    );
  }

  _renderCell(kind: Kind, index: number, url: string, cover: string, onPress: () => void) {
    // The place counts from 1: with [a, b] picked, b gets 1 + 1 = 2, and an address that isn't
    // picked gets -1 + 1 = 0. An address listed twice gives two cells that share one pick.
    return (
      <MaterialCell
        key={`${index} ${url}`} // the same one may be there twice
        url={url}
        cover={cover}
        isVideo={kind === 'videos'}
        place={this.state[kind].indexOf(url) + 1}
        onPress={onPress}
        onPick={() => this._pick(kind, url)}
      />
    );
  }

  _renderSave(kind: Kind) {
    // Counts the picks of all video types, also of those that aren't listed now; saving takes them
    // too.
    const { length } = this.state[kind];
    return (
      <MainButton
        outlined={length > 0}
        disabled={length === 0}
        title={length ? I18n.t('goods.downloadMaterial', { name: length }) : I18n.t('goods.download')}
        style={styles.save}
        onPress={() => this._save(kind)}
      />
    );
  }

  _renderEmpty = () => <EmptyState title={this.props.emptyText} style={styles.empty} />;

  /** A second press takes it out again. */
  _pick(kind: Kind, url: string) {
    // New picks go to the end, and taking one out moves the later ones up: [a, b, c] without a
    // makes b the first.
    const picked = this.state[kind];
    this._setPicked(kind, picked.includes(url) ? picked.filter((other) => other !== url) : [...picked, url]);
  }

  _save(kind: Kind) {
    // The downloads are started here and not waited for. Their progress shows in the cells, which
    // look it up by address.
    for (const url of this.state[kind]) DownloadManager.downloadUrl(url);
    this._setPicked(kind, []);
  }

  /**
   * Replaces the list of this kind alone; the other list, the tab and the video type stay as they
   * are.
   */
  _setPicked = (kind: Kind, urls: string[]) => this.setState((state) => ({ ...state, [kind]: urls }));
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  save: { marginHorizontal: 12 },
  note: { ...Styles.size_12, marginTop: 12, marginHorizontal: 12, color: Colors.gray_999 },
  empty: { paddingTop: 40 },
});
