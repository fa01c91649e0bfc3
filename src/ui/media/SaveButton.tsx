/*
 * Starts the saving of one address and draws its status and progress. The button holds no state of
 * its own: it asks `DownloadManager` by address.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet } from 'react-native';
import { DownloadManager, DownloadStatus } from '@/app/downloads/DownloadManager';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { CircleProgress } from '@/ui/display/CircleProgress';

/** Saves a picture or video to the gallery, and shows how far it is, wherever the saving began. */
export const SaveButton = observer(function SaveButton({ url }: { url: string }) {
  // Read while drawing, inside `observer`, so that changes in observable state redraw the button.
  // Read in a callback, they wouldn't.
  const status = DownloadManager.checkStatus(url);
  // Disables the button, as a running download does, so neither can be started twice. After any
  // other status a press starts one.
  const isSaved = status === DownloadStatus.DOWNLOAD_FINISH;
  return (
    <UIButton
      accessibilityLabel={I18n.t('spoken.save')}
      style={styles.button}
      disabled={isSaved || status === DownloadStatus.DOWNLOAD_PROGRESS}
      onPress={() => DownloadManager.downloadUrl(url)}
    >
      <CircleProgress progress={DownloadManager.checkProgress(url)}>
        <Image
          source={isSaved ? require('@/res/good/video_detail_finish.png') : require('@/res/good/video_download.png')}
        />
      </CircleProgress>
    </UIButton>
  );
});

const styles = StyleSheet.create({
  button: { borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
