/*
 * Draws the foot of a group's page: a button for inviting, and below it a way to give the group up
 * where `mayGiveUpGroup` allows that. The room decides what is shown and what can be pressed; a
 * full group disables the invitation. Giving up goes through `offerConsolation`, which is handed
 * the step that puts the ledger in this page's place.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { ReplaceablePage } from '@/app/navigation/Routes';
import { asNumber } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { PageFoot } from '@/ui/PageFoot';
import { offerConsolation } from '../offerConsolation';
import type { ActivityRoom } from '../records';
import { isFull, mayGiveUpGroup } from '../roomTasks';
import { inviteCreators } from './inviteCreators';

/**
 * `page` is needed whole: its `navigation` for both actions, its `route` to name the page that is
 * replaced.
 */
type Props = { room: ActivityRoom; page: ReplaceablePage };

/** What the user can do for the group, or without it. */
export const GroupFoot = ({ room, page }: Props) => (
  <PageFoot style={styles.foot}>
    <MainButton
      title={[I18n.t('active.team.inviteBtn'), placesOf(room)].filter(Boolean).join(' ')}
      disabled={isFull(room)}
      onPress={() => inviteCreators(room, page.navigation)}
    />
    {mayGiveUpGroup(room) && (
      <UIButtonWithSingleText
        text={I18n.t('active.team.earlyEnd')}
        btnStyle={styles.giveUp}
        textStyle={styles.giveUpText}
        onPress={() =>
          offerConsolation(room, page.navigation, () => NavigationService.replacePage(page.route, 'LedgerPage'))
        }
      />
    )}
  </PageFoot>
);

/** How many of the group's places are taken: "(3/5)". */
function placesOf({ roomUserCount, level }: ActivityRoom) {
  const [taken, all] = [asNumber(roomUserCount), asNumber(level?.maxRoomUserCount)];
  // Compared with `undefined`, so that 0 still counts as a number. If either one is missing the
  // result is `false`, which the title filters out, leaving the button's words alone.
  return taken !== undefined && all !== undefined && `(${taken}/${all})`;
}

/**
 * `giveUp` keeps a height of 44 for the finger, and its negative margin takes 10 of that out of
 * the space below.
 */
const styles = StyleSheet.create({
  foot: { backgroundColor: Colors.white },
  giveUp: { minHeight: 44, marginBottom: -10 },
  giveUpText: { textAlign: 'center', color: Colors.gray_808080 },
});
