/*
 * Shows one piece of news and records it in shownNotices once the user has answered or closed it.
 * The inviter's boost has a card of its own; the others take their content from sheets, and their
 * buttons are wrapped so that a press also records the news. Since nextNotice skips what is
 * recorded, the next load can bring the following one.
 */
import type { ComponentProps } from 'react';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { moneyText } from '@/app/tools/money';
import { type AlertSheet, showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { offerConsolation } from '../offerConsolation';
import type { ActivityRoom } from '../records';
import { mayGiveUpGroup } from '../roomTasks';
import { shownNotices } from '../shownNotices';
import { tasks } from '../tasks';
import { BoostCard, type Inviter } from './BoostCard';
import { Confetti } from './Confetti';
import type { RoomNews } from './nextNotice';

type Context = { inviter?: Inviter; page: Page };

/** Tells one of the room's news. Whoever answers it doesn't hear it again. */
export function tellNews(news: RoomNews, room: ActivityRoom, { inviter = {}, page }: Context) {
  const onSeen = () => shownNotices.add(room.id, news);
  if (news === 'twentyAlert')
    return PageOverlay.show(<BoostCard inviter={inviter} onClose={onSeen} />, { isCenter: true });

  // Buttons are taken out to be wrapped, and the empty default lets a sheet do without them.
  const { buttons = [], ...sheet } = sheets[news](room, () => offerConsolation(room, page));
  const answers = buttons.map(({ title, onPress }) => ({
    title,
    // The news is recorded before the button's own action, which may lead to another page. A
    // button without an action, such as the plain ok, still records it.
    onPress: () => {
      onSeen();
      onPress?.();
    },
  }));
  // Closing without a button counts as seen too.
  showAlert({ ...sheet, column: true, buttons: answers, onClose: onSeen }, { enableBackgroundTouchClose: false });
}

type Sheet = (room: ActivityRoom, giveUpGroup: () => void) => ComponentProps<typeof AlertSheet>;

/**
 * The entries are functions, so texts are translated when the news is told and not when the module
 * loads. The Record type demands an entry for each kind of news but the boost.
 */
const sheets: Record<Exclude<RoomNews, 'twentyAlert'>, Sheet> = {
  // Settled sales with an unfinished group leave a choice: go on with the group, or give it up
  // through offerConsolation.
  secondRealTaskAlert: (room, giveUpGroup) => ({
    img: require('@/res/activity/step_gmv_real.png'),
    title: I18n.t('active.component.orderSuccess'),
    text: I18n.t('active.component.orderSuccessDesc'),
    buttons: [
      {
        title: I18n.t('active.component.seeTeamReward'),
        onPress: () => tasks.group.open(room),
      },
      {
        title: I18n.t('active.detail.otherActive'),
        // When all tasks are done, the whole prize is on its way.
        onPress: mayGiveUpGroup(room) ? giveUpGroup : () => NavigationService.navigate('LadderPage'),
      },
    ],
  }),
  firstTaskAlert: (room) => ({
    img: tasks.showcase.picture,
    title: I18n.t('active.detail.addToShopSuccess'),
    text: I18n.t('active.detail.addToShopDesc'),
    buttons: [
      {
        title: I18n.t('active.detail.addProduct'),
        onPress: () => tasks.showcase.open(room),
      },
    ],
  }),
  secondTaskAlert: (room) => ({
    img: tasks.sales.picture,
    title: I18n.t('active.detail.achievedGmv'),
    text: I18n.t('active.detail.achievedGmvDesc', { name: moneyText(room.level?.targetGmv) }),
    buttons: [
      {
        title: I18n.t('active.detail.lookMyGroups'),
        onPress: () => tasks.sales.open(room),
      },
    ],
  }),
  thirdTaskAlert: () => ({
    children: <Confetti />,
    title: I18n.t('active.detail.activeIsEnd'),
    text: I18n.t('active.detail.activeEndDesc'),
    buttons: [{ title: I18n.t('ok') }],
  }),
};
