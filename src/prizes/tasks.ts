import type { ImageProps } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText, sumOf, targetText } from '@/app/tools/money';
import { asNumber } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import type { ActivityRoom } from './records';
import type { TaskName } from './roomTasks';

type Task = {
  picture: ImageProps['source'];
  title: TextKey;
  /** What it is about, also while no room is known. */
  about: (room?: ActivityRoom) => string;
  /** What is still missing, for who asks for the prize too early, and the button that leads to the task's page. */
  missing: (room: ActivityRoom) => string;
  goOn: TextKey;
  open: (room: ActivityRoom) => void;
};

/** The tasks of a room, as users see them. Each has its part of `TaskCards`, too. */
export const tasks: Record<TaskName, Task> = {
  showcase: {
    picture: require('@/res/activity/step_showcase.png'),
    title: 'active.component.aiContent',
    about: () => I18n.t('active.component.accept'),
    missing: () => I18n.t('active.detail.addShopDesc'),
    goOn: 'active.detail.showcase',
    open: (room) => NavigationService.navigate('RoomGoodsPage', { roomId: room.id, roomData: room }),
  },
  sales: {
    picture: require('@/res/activity/step_revenue.png'),
    title: 'active.component.achieveRevenue',
    about: (room) => `${I18n.t('active.component.task')} ${room?.level ? targetText(room.level.targetGmv) : ''}`,
    missing: ({ level }) => {
      if (!level) return I18n.t('active.component.task');
      return I18n.t('active.detail.myEndorse', { name: moneyText(level.targetGmv) });
    },
    goOn: 'active.detail.lookMyOrder',
    open: ({ id }) => NavigationService.navigate('RoomSalesPage', { roomId: id }),
  },
  group: {
    picture: require('@/res/activity/step_team.png'),
    title: 'active.team.createTeam',
    about: () => I18n.t('active.component.inviteCompleteTask'),
    missing: ({ level, totalGmvLowerUserCount }) => {
      const wanted = asNumber(level?.inviteUserCount);
      if (!wanted) return I18n.t('active.component.inviteCompleteTask');
      return I18n.t('active.detail.groupsEndorse', { name: wanted - sumOf(totalGmvLowerUserCount) });
    },
    goOn: 'active.detail.lookMyTeam',
    open: ({ id }) => NavigationService.navigate('GroupPage', { roomId: id }),
  },
};
