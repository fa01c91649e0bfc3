/*
 * Draws one picture or video with a mark that depends on its download status. With no download
 * there is a checkbox that shows the place among the picks; otherwise there is a progress ring, a
 * tick when finished, or after an error a dark layer with a button that asks for the download
 * again. The status is read from DownloadManager by address, so cells with the same address show
 * the same one. The picks belong to the parent, which hears of a press through onPick.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { DownloadManager, DownloadStatus } from '@/app/downloads/DownloadManager';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { CircleProgress } from '@/ui/display/CircleProgress';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  url: string;
  cover: string;
  isVideo: boolean;
  /** Among what is picked, from 1 on. 0 when it isn't. */
  place: number;
  onPress: () => void;
  /**
   * Called from the corner checkbox, which is there only while the status is DOWNLOAD_NULL.
   */
  onPick: () => void;
};

/** A picture or video to pick. Once it is being saved it says how far that is, wherever the saving began. */
export const MaterialCell = observer(function MaterialCell(props: Props) {
  const { url, cover, isVideo, place, onPress, onPick } = props;
  // Read during render, because observer redraws the component when observable values that were
  // read there change.
  const status = DownloadManager.checkStatus(url);
  // The marks come after the picture's button, so they lie on top of it. A place of 0 leaves the
  // checkbox without a number.
  return (
    <View style={styles.place}>
      <View style={[styles.cell, isVideo && styles.video]}>
        <UIButton
          accessibilityLabel={I18n.t(isVideo ? 'spoken.play' : 'mission.photo')}
          style={[StyleSheet.absoluteFill, Styles.center]}
          onPress={onPress}
        >
          <Picture url={cover} askWidth={500} style={StyleSheet.absoluteFill} />
          {isVideo && <Image source={require('@/res/good/play.png')} />}
        </UIButton>
        {status === DownloadStatus.DOWNLOAD_NULL && (
          <UIButton
            accessibilityRole="checkbox"
            accessibilityLabel={I18n.t('goods.download')}
            aria-checked={place > 0}
            style={styles.corner}
            onPress={onPick}
          >
            <View style={[styles.mark, place > 0 && styles.picked]}>
              <Text style={styles.number}>{place || ''}</Text>
            </View>
          </UIButton>
        )}
        {status === DownloadStatus.DOWNLOAD_PROGRESS && (
          <View style={styles.corner}>
            <CircleProgress progress={DownloadManager.checkProgress(url)} size={20} color={Colors.green_15D173} />
          </View>
        )}
        {status === DownloadStatus.DOWNLOAD_FINISH && (
          <View style={styles.corner}>
            <View style={[styles.mark, styles.saved]}>
              <Image source={require('@/res/good/video_detail_finish.png')} style={styles.tick} />
            </View>
          </View>
        )}
        {status === DownloadStatus.DOWNLOAD_ERROR && (
          <View style={styles.failed}>
            <MainButton title={I18n.t('fail')} onPress={() => DownloadManager.downloadUrl(url)} />
          </View>
        )}
      </View>
    </View>
  );
});

/**
 * Padding makes the corner larger than its mark of 20: 16 + 20 + 8 = 44 each way, which is easier
 * to hit. A video's ratio of 0.5 comes after the 1 in the style array and wins, so its cell is
 * twice as high as wide.
 */
const styles = StyleSheet.create({
  /** Three to a row. */
  place: { width: '33.3%', padding: 6 },
  cell: { aspectRatio: 1, borderRadius: 4, overflow: 'hidden' },
  video: { aspectRatio: 0.5 },
  corner: { position: 'absolute', top: 0, right: 0, padding: 8, paddingLeft: 16, paddingBottom: 16 },
  mark: {
    ...Styles.center,
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  picked: { backgroundColor: Colors.red_FA0C43 },
  number: { ...Styles.size_10, color: Colors.white },
  saved: { backgroundColor: Colors.green_15D173 },
  tick: { width: 14, height: 14 },
  failed: { ...StyleSheet.absoluteFill, ...Styles.center, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
