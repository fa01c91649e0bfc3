/*
 * Fills TaskCard for two of a room's tasks: showing enough goods and selling enough. Both take the
 * room as it is, ask tasksOf whether the task is done, and pass undefined as the value while there
 * is no room, which makes TaskProgress draw its outline.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { conversionPoint, moneyText, targetText } from '@/app/tools/money';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { explain } from '../explain';
import type { ActivityRoom } from '../records';
import { revenueOf, tasksOf } from '../roomTasks';
import { openRoomGoods } from './openRoomGoods';
import { TaskCard, TaskProgress } from './TaskCard';

/** Unknown until the server answers. */
type Props = { room?: ActivityRoom };

/**
 * A room without a count of mounted goods shows 0, not the outline, as the outline is kept for a
 * missing room. With 2 of 5 goods the text reads 2/5 and the bar stands at 0.4.
 */
export const ShowcaseCard = ({ room }: Props) => (
  <TaskCard
    picture={require('@/res/activity/step_showcase.png')}
    title={I18n.t('active.component.aiContent')}
    text={I18n.t('active.component.accept')}
    room={room}
    isDone={!!room && tasksOf(room).showcase}
    onPress={() => room && openRoomGoods(room)}
  >
    <TaskProgress
      name={I18n.t('active.component.progress')}
      value={room && (room.mountGoodsCount ?? 0)}
      target={room?.requiredGoodsCount ?? 0}
    />
  </TaskCard>
);

/**
 * Estimated and settled sales count together here, so the task can be done before the sales are
 * settled. The bar gets the plain amounts and the text the formatted ones. Without a level there
 * is no target: the bar stays empty and tasksOf doesn't count the task as done.
 */
export const SalesCard = ({ room }: Props) => (
  <TaskCard
    picture={require('@/res/activity/step_revenue.png')}
    title={I18n.t('active.component.achieveRevenue')}
    help={
      <UIButtonWithImage
        source={require('@/res/home/Mission/wenhao.png')}
        label={I18n.t('revenue')}
        btnStyle={styles.help}
        onPress={() => explain('revenue', 'active.component.revenueDesc')}
      />
    }
    text={`${I18n.t('active.component.task')} ${room ? targetText(room.level?.targetGmv) : ''}`}
    room={room}
    isDone={!!room && tasksOf(room).sales}
    onPress={() => room && NavigationService.navigate('OrderStatisticPage', { roomId: room.id })}
  >
    <TaskProgress
      name={I18n.t('revenue')}
      value={room && revenueOf(room)}
      valueText={room && moneyText(revenueOf(room))}
      target={room?.level?.targetGmv}
      targetText={conversionPoint(room?.level?.targetGmv)}
    />
  </TaskCard>
);

/**
 * The padding widens the touch area by 15 and the negative margins take that room back from the
 * layout. On the left 15 - 11 leaves a gap of 4 after the title.
 */
const styles = StyleSheet.create({
  help: { margin: -15, padding: 15, marginLeft: -11 },
});
