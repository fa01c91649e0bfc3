/*
 * Draws one member of a team as a card that can be pressed as a whole. `onPress` is given once, to
 * `PressableCard`, and `CardFace` picks it up from there by context, so both act alike.
 * `ContactView` stands beside the face and not in it, because a screen reader takes the face as
 * one element and would not reach buttons inside. The optional flags only decide which parts are
 * drawn; the row holds no state.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { Colors } from '@/ui/Colors';
import { type Count, CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ContactView } from '../ContactView';
import { getLoginStatusStr } from '../getLoginStatusStr';
import type { LowerUserInfo } from '../records';
import { LevelChip } from './LevelChip';
import { TollanProChip } from './TollanProChip';

type Props = {
  member: LowerUserInfo;
  /** What the member brings. */
  figures: readonly Count[];
  /**
   * The three flags are off when left out. `showsShare` takes away the whole line with the
   * followers, and with it the count of members, but a leader keeps the frame.
   */
  hideContact?: boolean;
  /** Marks those who lead members of their own, and says how many. */
  showsMembers?: boolean;
  /** In a Marbel's team: marks Tollan Pros, in place of the followers. */
  showsShare?: boolean;
  onPress: () => void;
};

/** A member in the lists of a team. */
export function TeamMemberRow({ member, figures, hideContact, showsMembers, showsShare, onPress }: Props) {
  // The comparison makes this a boolean or undefined, which draw nothing when false. A bare count
  // of 0 would itself be drawn, outside any `Text`. The `!!` before `distributionPct` serves the
  // same end.
  const isLeader = showsMembers && member.lowerCount > 0;
  return (
    <PressableCard style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        <CardFace style={styles.face}>
          <PersonRow
            head={member.userHead}
            frame={isLeader ? require('@/res/my/team/leader_frame.png') : undefined}
            name={member.userName}
            badge={<LevelChip grade={member.userGrade} />}
          >
            {!showsShare && (
              <View style={styles.line}>
                <Text style={styles.faint}>
                  {shortNumber(member.followers)} {I18n.t('follower')}
                </Text>
                {isLeader && <View style={styles.divider} />}
                {isLeader && (
                  <Text style={styles.members}>
                    {member.lowerCount} {I18n.t('team.Wenlo')}
                  </Text>
                )}
              </View>
            )}
            <View style={styles.line}>
              {showsShare && !!member.distributionPct && <TollanProChip text={I18n.t('marbel.tollanPro')} />}
              <Text style={styles.faint}>{getLoginStatusStr(member.lastLoginTime)}</Text>
            </View>
          </PersonRow>
        </CardFace>
        {!hideContact && (
          <ContactView
            whatsApp={member.whatsApp}
            lineID={member.line}
            imageStyle={styles.contact}
            btnStyle={styles.contactButton}
          />
        )}
        <Image source={require('@/res/home/arrow_right.png')} />
      </View>
      <CountRow counts={figures} style={styles.figures} />
    </PressableCard>
  );
}

/**
 * In `contactButton` the margin of -8 takes back the padding of 8: a picture of 28 gets 28 + 2 × 8
 * = 44 points to press, and its neighbours stay where they are.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginHorizontal: 12, marginTop: 8 },
  head: { ...Styles.row, gap: 10 },
  face: { flex: 1 },
  contact: { width: 28, height: 28 },
  contactButton: { margin: -8, padding: 8 },
  line: { ...Styles.row, gap: 6 },
  divider: { width: 1, height: 10, backgroundColor: Colors.gray_D9D9D9 },
  faint: { ...Styles.size_12, color: Colors.gray_808080 },
  members: { ...Styles.size_12, color: Colors.red_FA0C43 },
  figures: { marginHorizontal: 0, borderRadius: 8 },
});
