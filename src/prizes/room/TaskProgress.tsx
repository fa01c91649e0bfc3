/*
 * Turns a room into the progress boxes of the showcase and sales tasks. Both hand a value and a
 * target to Progress, which writes them side by side and draws their share as a bar. An undefined
 * value is the sign that the room is still loading, and an outline takes its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { amountText, type MoneyAmount, moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ExplainedName } from '../ExplainedName';
import type { ActivityRoom } from '../records';
import { revenueOf, shareOf } from '../roomTasks';

/** The room is unknown until the server answers. */
type Props = { room?: ActivityRoom };

/**
 * Once the room is there, a missing count becomes 0, so the outline can't stay for good.
 */
export const ShowcaseProgress = ({ room }: Props) => (
  <Progress
    name={<Text style={styles.text}>{I18n.t('active.component.progress')}</Text>}
    value={room && (room.mountGoodsCount ?? 0)}
    target={room?.requiredGoodsCount ?? 0}
  />
);

/**
 * The raw amounts go to the bar and the formatted ones to the text, since a share can't be
 * reckoned from formatted money. Without a level there is no target, and the value stands alone.
 */
export const SalesProgress = ({ room }: Props) => (
  <Progress
    name={
      <View style={styles.explained}>
        <ExplainedName name="revenue" explanation="active.component.revenueDesc" textStyle={styles.text} />
      </View>
    }
    value={room && revenueOf(room)}
    valueText={room && moneyText(revenueOf(room))}
    target={room?.level?.targetGmv}
    targetText={room?.level && amountText(room.level.targetGmv)}
  />
);

/**
 * Texts left out fall back to the raw values: 2 of 3 reads "2/3".
 */
type ProgressProps = {
  name: ReactNode;
  value?: MoneyAmount;
  target?: MoneyAmount;
  /** As they are written, where that is another way. */
  valueText?: MoneyAmount;
  targetText?: MoneyAmount;
};

/** How much of a task's target is reached. */
const Progress = ({ name, value, target, valueText = value, targetText = target }: ProgressProps) => (
  <View style={styles.box}>
    <View style={Styles.between}>
      {name}
      {value === undefined ? (
        <Outline width={72} />
      ) : (
        <Text style={styles.text}>
          <Text style={styles.value}>{valueText}</Text>
          {targetText !== undefined && `/${targetText}`}
        </Text>
      )}
    </View>
    <ProgressBar share={shareOf(value, target)} colors={['#EAEAEA', '#505050']} style={styles.track} />
  </View>
);

/**
 * The negative margin takes back 14 points above and below the explained name.
 */
const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: Colors.gray_F9F9F9 },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
  explained: { flexShrink: 1, marginVertical: -14 }, // the line is no higher than that of the other tasks
  value: { fontWeight: '600', color: Colors.black_1A1A1A },
  track: { backgroundColor: Colors.white },
});
