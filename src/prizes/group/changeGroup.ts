/*
 * Reminds or removes a member of a room's group, both through submit. Each request comes with a
 * check of its own, hasArrived, which fetches the members again and looks for the trace that the
 * change leaves there. A reminder is submitted at once, a removal after the user has confirmed it
 * in an alert.
 */
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { wholeList } from '@/app/requests/wholeList';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PrizeApi } from '../PrizeApi';
import type { RoomMember } from '../records';

/**
 * The code with a refusal text of its own. Any other code gets the general one.
 */
const REMINDED_OFTEN = 100601;

/**
 * Takes the whole list, since a member may stand on any page: one who is missing from the first
 * could still be in the group.
 */
const getGroup = (roomId: number) => wholeList((query) => PrizeApi.listMembers({ ...query, roomId }));

/** Reminds a member of the group that there is something to sell. */
export const remindMember = (roomId: number, { userId, messagePushCount }: RoomMember, page: Page) =>
  submit(page, {
    name: `remind member ${userId} of room ${roomId}`,
    send: () => PrizeApi.remindMember({ roomId, userId }),
    // Compares with the count that the card had at the press: if it was 1, a fresh 2 means that
    // the reminder has arrived.
    hasArrived: async () =>
      (await getGroup(roomId)).some((member) => member.userId === userId && member.messagePushCount > messagePushCount),
    success: I18n.t('active.team.remindSuccess'),
    refusal: ({ code }) => I18n.t(code === REMINDED_OFTEN ? 'active.team.remindMax' : 'active.team.remindFailed'),
  });

export const askToRemove = (roomId: number, member: RoomMember, page: Page) =>
  showAlert({
    title: I18n.t('active.team.delete'),
    text: I18n.t('active.team.deleteConfirm', { name: member.tiktokUserName }),
    buttons: [{ title: I18n.t('active.team.takeOut'), onPress: () => removeMember(roomId, member, page) }],
  });

const removeMember = (roomId: number, { userId }: RoomMember, page: Page) =>
  submit(page, {
    name: `remove member ${userId} from room ${roomId}`,
    send: () => PrizeApi.removeMember({ roomId, userId }),
    // Holds for an empty list too: when nobody is left, the member is gone as well.
    hasArrived: async () => (await getGroup(roomId)).every((member) => member.userId !== userId),
    success: I18n.t('active.team.deleteSuccess'),
    refusal: () => I18n.t('active.team.deleteFailed'),
  });
