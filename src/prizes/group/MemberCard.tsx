/*
 * Draws one member: a row with picture, name, TikTok button and followers, and below it their
 * revenue as a share of their own target. Whether the two action buttons show is up to the caller
 * through mayAct, and a press hands the member back through the callbacks. The label for success
 * follows hasSucceeded alone, whatever mayAct says.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { shortNumber } from '@/app/tools/counts';
import { PillButton } from '@/ui/buttons/PillButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { ProgressBar } from '@/ui/display/ProgressBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { RoomMember } from '../records';
import { hasSucceeded, revenueOf, shareOf } from '../roomTasks';

/** How often a member can be reminded. */
const MOST_REMINDERS = 3;

type Props = {
  member: RoomMember;
  /** Whether the user can still do something about their success. */
  mayAct: boolean;
  /**
   * Can't be called once messagePushCount has reached MOST_REMINDERS: at 2 the button still works,
   * at 3 it is disabled.
   */
  onRemind: (member: RoomMember) => void;
  /**
   * Stays possible after the last reminder, as its button has no limit of its own.
   */
  onRemove: (member: RoomMember) => void;
};

/** A creator in the group, and how much of their own target they have sold. */
export const MemberCard = ({ member, mayAct, onRemind, onRemove }: Props) => (
  <View style={styles.card}>
    <PersonRow
      head={member.userHead}
      name={member.tiktokUserName}
      badge={
        <UIButtonWithImage
          source={require('@/res/good/tiktok.png')}
          label="TikTok"
          btnStyle={styles.tiktok}
          onPress={() => TikTokHelper.goToTiktokProfile(member.tiktokId)}
        />
      }
      right={hasSucceeded(member) && <Text style={styles.done}>{I18n.t('completed')}</Text>}
    >
      <Text style={styles.text}>
        {shortNumber(member.followers)} {I18n.t('active.followers')}
      </Text>
    </PersonRow>
    <View style={styles.line}>
      <Text style={styles.text}>{I18n.t('revenue')}</Text>
      <ProgressBar share={shareOf(revenueOf(member), member.targetGmv)} style={styles.bar} />
      {mayAct && (
        <>
          <PillButton outlined title={I18n.t('active.team.takeOut')} onPress={() => onRemove(member)} />
          <PillButton
            title={I18n.t('active.team.push')}
            disabled={member.messagePushCount >= MOST_REMINDERS}
            onPress={() => onRemind(member)}
          />
        </>
      )}
    </View>
  </View>
);

/**
 * In tiktok the margin of -14 takes back the padding of 14, so the area to press grows while the
 * row's layout stays as it was. The label done needs overflow hidden for its round corners, since
 * iOS otherwise paints a text's background past them. The bar takes the width that label and
 * buttons leave.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginTop: 8, marginHorizontal: 12 },
  tiktok: { margin: -14, padding: 14 },
  done: {
    ...Styles.size_12,
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.green_1E8E5A,
    backgroundColor: '#E8F7F1',
  },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
  line: { ...Styles.row, gap: 8, minHeight: 30 },
  bar: { flex: 1 },
});
