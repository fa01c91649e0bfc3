/*
 * Shows a member with their followers and tags. The name is the one from TikTok, and `userName`
 * steps in where that is empty as well as where it is missing.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SeenMember } from '../records';

/**
 * The row doesn't remember whether its tags are open: `onOpen` only reports the wish, and the
 * parent answers with `isOpen`. That way the parent can keep a single row open.
 */
type Props = { member: SeenMember; isOpen: boolean; onOpen: () => void };

/** A member, and the first of the categories that they sell from. */
export const MemberRow = ({ member, isOpen, onOpen }: Props) => (
  <PersonRow head={member.userHead} name={member.tiktokUserName || member.userName} style={styles.row}>
    <Text style={styles.followers}>{`${shortNumber(member.followers)} ${I18n.t('follower')}`}</Text>
    <TagView tags={member.categoryTagList} most={1} open={isOpen} onOpen={onOpen} />
  </PersonRow>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 10 },
  followers: { ...Styles.size_12, color: Colors.gray_808080 },
});
