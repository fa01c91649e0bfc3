/*
 * Draws the top picture of the group page with a title and, once the level has an invite count, a
 * sentence with that count and the award as money text. Without a level, or with a count of 0, the
 * sentence is left out.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { moneyText } from '@/app/tools/money';
import { Colors } from '@/ui/Colors';
import { PictureHead } from '@/ui/PictureHead';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityLevel } from '../records';

/** What the group is for. The level is unknown until the server answers. */
export const GroupHead = ({ level }: { level?: ActivityLevel }) => (
  <PictureHead picture={require('@/res/activity/award_team_bg.png')} aspectRatio={375 / 230} style={styles.head}>
    <Text style={styles.title} accessibilityRole="header">
      {I18n.t('active.team.createTeam')}
    </Text>
    <Text style={styles.text}>
      {!!level?.inviteUserCount &&
        I18n.t('active.team.inviteDesc', { name: level.inviteUserCount, price: moneyText(level.award) })}
    </Text>
  </PictureHead>
);

/**
 * The text's minHeight is two lines of 20, so a sentence of up to two lines that arrives with the
 * level doesn't push the rest down.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingBottom: '30%', paddingHorizontal: 24 },
  title: { ...Styles.size_24, fontWeight: '700', textAlign: 'center', color: Colors.white },
  text: { minHeight: 40, lineHeight: 20, textAlign: 'center', color: Colors.white },
});
