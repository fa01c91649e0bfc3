/*
 * Draws a video's cover with a play symbol and its title, and opens the viewer on a press. No
 * video is loaded here, only its cover picture.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { CaseVideo } from '../records';

/**
 * A given onPress replaces the full-screen player rather than running before it, so a caller who
 * passes one has to start the video itself.
 */
type Props = CaseVideo & { onPress?: () => void };

/** The cover of a video by others, which plays full-screen and can't be saved. */
export function CaseVideoItem({ title, imgUrl, videoUrl, onPress }: Props) {
  // The viewer needs isVideo beside the address, and notDownload carries the ban on saving.
  const play = () => NavigationService.navigate('MediaViewerPage', { url: videoUrl, isVideo: true, notDownload: true });
  return (
    <UIButton style={styles.card} accessibilityLabel={`${I18n.t('spoken.play')}: ${title}`} onPress={onPress ?? play}>
      <Picture url={imgUrl} askWidth={500} style={StyleSheet.absoluteFill} />
      <Image source={require('@/res/good/video_mask.png')} style={styles.fade} />
      <View style={styles.play}>
        <Image source={require('@/res/good/play.png')} />
      </View>
      <Text style={styles.title} numberOfLines={2}>
        {title}
      </Text>
    </UIButton>
  );
}

/**
 * The picture, the shade and the play symbol are absolute, so the title alone takes part in the
 * layout and flex-end puts it at the bottom, over the shade.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', width: 122, height: 216, borderRadius: 2, overflow: 'hidden' },
  fade: { position: 'absolute', bottom: 0, width: 122, height: 131 },
  play: { ...StyleSheet.absoluteFill, ...Styles.center },
  title: { ...Styles.size_12, margin: 8, color: Colors.white },
});
