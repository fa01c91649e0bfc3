/*
 * Puts a member's record into a `PersonRow`, with the level chip as badge and the contact buttons
 * on the right. Below the name come the optional Tollan Pro chip and the text made from the last
 * login.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { getLoginStatusStr } from '../getLoginStatusStr';
import type { LowerUserInfo } from '../records';
import { LevelChip } from '../views/LevelChip';
import { ReachButtons } from '../views/ReachButtons';
import { TollanProChip } from '../views/TollanProChip';

/**
 * `isTollanPro` is the caller's to decide and isn't derived from `member`; left out, no chip
 * appears. `hideContact` goes to `ReachButtons` unchanged.
 */
type Props = { member: LowerUserInfo; hideContact?: boolean; isTollanPro?: boolean; style?: StyleProp<ViewStyle> };

/** Whom the page of a member is about, and the ways to them. */
export const HeadRowView = ({ member, hideContact, isTollanPro, style }: Props) => (
  <PersonRow
    size={56}
    head={member.userHead}
    name={member.userName}
    tiktok={member.tiktokUserName}
    badge={<LevelChip grade={member.userGrade} />}
    right={<ReachButtons person={member} hideContact={hideContact} />}
    style={style}
  >
    {isTollanPro && <TollanProChip />}
    <Text style={styles.seen}>{getLoginStatusStr(member.lastLoginTime)}</Text>
  </PersonRow>
);

const styles = StyleSheet.create({
  seen: { ...Styles.size_12, color: Colors.gray_808080 },
});
