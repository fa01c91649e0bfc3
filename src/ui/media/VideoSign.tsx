/*
 * Draws what lies over a video, from two props alone: its status and whether it is paused. A
 * failed video gets a message and a button that hands the retry to the parent through
 * `onTryAgain`. A loading one gets a spinner, and a ready one that is paused gets a picture.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { VideoStatus } from '@/platform/VideoProps';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { LoadingView } from '@/ui/loading/LoadingView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { status: VideoStatus; paused: boolean; onTryAgain: () => void };

/** What stands in the middle of a video that isn't playing: why. */
export function VideoSign({ status, paused, onTryAgain }: Props) {
  // A ready video that plays gets an empty layer. Its `box-none` lets taps through to the video,
  // while the retry button still takes its own.
  return (
    <View style={[styles.layer, status === 'failed' && styles.veil]}>
      {status === 'failed' ? (
        <>
          <Text style={styles.text}>{I18n.t('component.loadFailed')}</Text>
          <MainButton title={I18n.t('component.tryAgain')} onPress={onTryAgain} style={styles.button} />
        </>
      ) : (
        <View style={styles.sign}>
          {status === 'loading' && <LoadingView source={require('@/res/good/circle_loading_fi.png')} size={60} />}
          {status === 'ready' && paused && <Image source={require('@/res/aiTools/paused.png')} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...Styles.center, gap: 20, pointerEvents: 'box-none' },
  /** There may be a picture below. */
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  /** A tap on it is one on the video. */
  sign: { pointerEvents: 'none' },
  text: { color: Colors.white },
  button: { minWidth: 110, paddingHorizontal: 16 },
});
