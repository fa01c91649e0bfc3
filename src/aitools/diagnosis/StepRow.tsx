/*
 * Draws the list of things a check looks at, one row per step. `steps` fixes their order and
 * texts, and a caller renders a `StepRow` for each, adding `hasFailed`. The row keeps no state of
 * its own: the caller moves it from turning to a mark by passing a new `hasFailed`.
 */
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { LoadingView } from '@/ui/loading/LoadingView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The title stays a key until a row renders, so `steps` can be built once when the module loads.
 */
type Step = { icon: ImageProps['source']; title: TextKey };

/** What is looked at in a check. */
export const steps: Step[] = [
  { icon: require('@/res/my/dialogsis/icon_stethoscope.png'), title: 'diagnosis.analysisValue' },
  { icon: require('@/res/my/dialogsis/icon_safe.png'), title: 'diagnosis.accountHealt' },
  { icon: require('@/res/my/dialogsis/icon_fair.png'), title: 'diagnosis.weight' },
  { icon: require('@/res/my/dialogsis/icon_video.png'), title: 'diagnosis.videoAnalysis' },
  { icon: require('@/res/my/dialogsis/icon_grow.png'), title: 'diagnosis.activation' },
  { icon: require('@/res/my/dialogsis/icon_zan.png'), title: 'diagnosis.ratioLike' },
  { icon: require('@/res/my/dialogsis/icon_batar.png'), title: 'diagnosis.ratioCommand' },
  { icon: require('@/res/my/dialogsis/icon_program.png'), title: 'diagnosis.optimizationProgram' },
];

/** A step of the check. It turns until it is known whether the check `hasFailed`. */
export const StepRow = ({ icon, title, hasFailed }: Step & { hasFailed?: boolean }) => (
  <View style={styles.row}>
    <Image source={icon} />
    <Text style={styles.title}>{I18n.t(title)}</Text>
    {hasFailed === undefined ? (
      <LoadingView source={require('@/res/my/dialogsis/diagnosis_loading.png')} />
    ) : (
      <Image source={hasFailed ? marks.failed : marks.done} />
    )}
  </View>
);

/**
 * Chosen by `hasFailed`: `false` gives `done` and `true` gives `failed`. Leaving it out is not the
 * same as `false`, since only `undefined` shows the loading picture.
 */
const marks = {
  done: require('@/res/my/dialogsis/success.png'),
  failed: require('@/res/my/dialogsis/yellow_error.png'),
};

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 12, minHeight: 48, paddingVertical: 8, paddingHorizontal: 24 },
  title: { flex: 1 },
});
