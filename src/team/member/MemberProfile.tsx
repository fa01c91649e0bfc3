/*
 * Draws the top card of a member: the head row, then the follower count beside the categories. The
 * count goes through `countText`, so 0 or a missing number shows as "-". Without category tags
 * their whole part is left out, because comparing an undefined length with 0 gives false.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { LowerUserInfo } from '../records';
import { countText } from './countText';
import { HeadRowView } from './HeadRowView';
import { MemberCard } from './MemberCard';

/**
 * `hideContact` and `isTollanPro` aren't read here; the rest spread hands them on to `HeadRowView`
 * as they are.
 */
type Props = { member: LowerUserInfo; hideContact?: boolean; isTollanPro?: boolean };

/** Who a member is, who follows them, and what they sell. */
export const MemberProfile = ({ member, ...head }: Props) => (
  <MemberCard>
    <HeadRowView member={member} {...head} />
    <View style={styles.line}>
      <View style={styles.part}>
        <Text style={styles.name}>{I18n.t('follower')}</Text>
        <Text style={styles.count}>{countText(member.followers)}</Text>
      </View>
      {member.categoryTagList?.length > 0 && (
        <View style={[styles.part, styles.categories]}>
          <Text style={styles.name}>{I18n.t('team.category')}</Text>
          <TagView tags={member.categoryTagList} />
        </View>
      )}
    </View>
  </MemberCard>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 24 },
  part: { gap: 4 },
  categories: { flex: 1 },
  name: { ...Styles.size_12, color: Colors.gray_808080 },
  count: { fontWeight: '600' },
});
