/*
 * Draws the strip for the post being published: a thumbnail with the percentage over it, the job's
 * state in words and a thin bar below. All of it comes from `PublishManager.job`, and nothing is
 * kept here. The observer follows what is read while it renders, so the job must be read inside
 * the component.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { PostKind } from '../records';
import { PublishManager } from './PublishManager';

/** How far the user's post is on its way. Nothing without one. */
export const PublishProgressView = observer(() => {
  const { job } = PublishManager;
  if (!job) return null;
  const { kind, media, cover } = job.post;
  const percent = `${job.percent}%` as const;
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.frame}>
          <Picture url={kind === PostKind.video ? cover?.uri : media[0]?.uri} style={styles.picture} />
          <Text style={styles.percent}>{percent}</Text>
        </View>
        <Text style={styles.state} accessibilityLiveRegion="polite">
          {I18n.t(job.state)}
        </Text>
      </View>
      <View style={[styles.bar, { width: percent }]} />
    </View>
  );
});

/**
 * The label is as large as the frame, and its line height of 40 centres the digits vertically.
 * Change the three together. The frame's `overflow` clips the picture to the round corners.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
  frame: { ...Styles.center, width: 40, height: 40, borderRadius: 4, overflow: 'hidden' },
  picture: StyleSheet.absoluteFill,
  percent: {
    ...Styles.size_10,
    width: '100%',
    height: '100%',
    lineHeight: 40,
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  state: { flex: 1 },
  bar: { height: 2, backgroundColor: Colors.red_FA0C43 },
});
