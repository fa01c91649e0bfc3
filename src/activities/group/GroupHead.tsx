/*
 * Draws the top of the group page: a title over a picture and, once the level is known, a line
 * that says how many people to invite for which award. With an `inviteUserCount` of 3, the text
 * receives 3 as `name` and the formatted award as `price`.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityLevel } from '../records';

/** What the group is for. The level is unknown until the server answers. */
export const GroupHead = ({ level }: { level?: ActivityLevel }) => (
  <PictureCard picture={require('@/res/activity/award_team_bg.png')} style={styles.head}>
    <HeaderSpace />
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t('active.team.createTeam')}
    </Text>
    {level?.inviteUserCount && (
      <Text style={styles.text}>
        {I18n.t('active.team.inviteDesc', { name: level.inviteUserCount, price: moneyText(level.award) })}
      </Text>
    )}
  </PictureCard>
);

/**
 * The ratio ties the height to the width, 230 at 375, so the head needn't grow when the line
 * arrives.
 */
const styles = StyleSheet.create({
  head: { aspectRatio: 375 / 230, alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { ...Styles.size_24, fontWeight: '700', textAlign: 'center', color: Colors.white },
  text: { lineHeight: 20, textAlign: 'center', color: Colors.white },
});
