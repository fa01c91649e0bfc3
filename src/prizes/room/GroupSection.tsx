/*
 * Draws the heads of a group's members and, once the showcase task is done, the switch for
 * automatic matching. It keeps no state: members and room arrive separately, and each part appears
 * when its own data is there. The switch is locked when the room isn't under way or its end has
 * passed. An unknown end doesn't lock it, as NaN compares false.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { asList } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { AvatarRow } from '@/ui/display/AvatarRow';
import { Switch } from '@/ui/forms/Switch';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { MemberPage } from '../PrizeApi';
import type { RoomData } from '../rememberRoom';
import { isDone, isUnderWay } from '../roomTasks';

/** How many members are shown. */
export const MOST_HEADS = 10;

type Props = {
  /** Unknown until the server answers; so are the members. */
  data?: RoomData;
  members?: MemberPage;
  /**
   * The switch shows `isRecommend` of the room, so the parent has to bring new data for it to
   * change.
   */
  onSwitchMatching: () => void;
};

/** Who is in the group, and whether the platform finds members for it. */
export function GroupSection({ data, members, onSwitchMatching }: Props) {
  const heads = asList(members?.list).map(({ userHead }) => userHead);
  // With 25 members in all this is 15, shown as +15; with 8 it is -2 and nothing is added. Without
  // a total, the received list is counted.
  const more = (members?.totalCount ?? heads.length) - MOST_HEADS;
  return (
    <>
      {heads.length > 0 && <AvatarRow heads={heads.slice(0, MOST_HEADS)} more={more > 0 && `+${more}`} />}
      {data && isDone.showcase(data.room) && (
        <View style={styles.matching}>
          <View style={styles.words}>
            <Text>{I18n.t('active.component.autoMatch')}</Text>
            <Text style={styles.text}>{I18n.t('active.component.autoMatchDesc')}</Text>
          </View>
          <Switch
            worded
            label={I18n.t('active.component.autoMatch')}
            value={data.room.isRecommend}
            disabled={!isUnderWay(data.room) || Number(data.endsAt) <= Date.now()}
            onValueChange={onSwitchMatching}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  matching: { ...Styles.row, gap: 12, paddingTop: 12, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  words: { flex: 1, gap: 2 },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});
