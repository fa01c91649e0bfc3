/*
 * Draws the two headings that divide the list of a room's products. Both fill the same private
 * frame, which has a name that explains itself when pressed, an optional part at the right and
 * something underneath. The first heading puts a count and a progress bar into it, the second a
 * note.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { lookOf } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ExplainedName } from '../ExplainedName';
import type { ActivityRoom } from '../records';
import { shareOf } from '../roomTasks';

/** Above the products of the task: how many of them are in the showcase. Unknown until the server answers. */
export function RequiredHeading({ room }: { room?: ActivityRoom }) {
  // Zeros stand in while there is no room, so the bar can be drawn from the start. The count isn't
  // shown then, since "0/0" would look like an answer; an outline holds its place. With 2 of 5
  // products it reads "2/5", and the bar gets the share of the same two numbers.
  const { mountGoodsCount = 0, requiredGoodsCount = 0 } = room ?? {};
  return (
    <Heading
      title="active.smartPallet.mustIn"
      explanation="active.smartPallet.topCreator"
      right={
        room ? (
          <Text style={styles.count}>
            <Text style={styles.reached}>{mountGoodsCount}</Text>/{requiredGoodsCount}
          </Text>
        ) : (
          <Outline width={32} />
        )
      }
    >
      <ProgressBar share={shareOf(mountGoodsCount, requiredGoodsCount)} style={styles.bar} />
    </Heading>
  );
}

/** Above those that the AI has found for the user besides. */
export const FurtherHeading = () => (
  <Heading title="active.smartPallet.navTitle" explanation="active.smartPallet.addMatchProduct">
    <Text style={styles.note}>{I18n.t('active.smartPallet.addMore')}</Text>
  </Heading>
);

/**
 * `title` and `explanation` are keys and not texts, as `ExplainedName` translates them itself.
 */
type Props = { title: TextKey; explanation: TextKey; right?: ReactNode; children: ReactNode };

/**
 * The name and `right` share one line, and `children` follow below at full width.
 */
const Heading = ({ title, explanation, right, children }: Props) => (
  <View style={styles.heading}>
    <View style={Styles.between}>
      <ExplainedName name={title} explanation={explanation} textStyle={styles.title} tintColor={Colors.white} />
      {right}
    </View>
    {children}
  </View>
);

/**
 * The name is a button at least 44 high, which leaves empty space under its words. The negative
 * margin of `note` takes back 6 of it.
 */
const styles = StyleSheet.create({
  heading: { paddingBottom: 12, paddingHorizontal: 16, backgroundColor: lookOf(true).page },
  title: { ...Styles.size_16, fontWeight: '600', color: Colors.white },
  count: { color: Colors.white },
  reached: { ...Styles.size_18, fontWeight: '700', color: Colors.red_FF5263 },
  bar: { height: 6, backgroundColor: 'rgba(255, 255, 255, 0.16)' },
  note: { ...Styles.size_12, marginTop: -6, color: Colors.white },
});
