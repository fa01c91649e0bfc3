/*
 * Puts two equal cards side by side, each opening a page with fixed parameters: inviting with its
 * navigation shown, and the commission data at `tab3`. Nothing here depends on props or state, so
 * every team home that includes it gets the same two ways on.
 */
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** From a team's home to new members, and to what the team has earned. */
export const TeamShortcuts = () => (
  <View style={styles.row}>
    <Shortcut
      icon={require('@/res/my/team/invite.png')}
      title={I18n.t('team.inviteMyFriend')}
      onPress={() => NavigationService.navigate('InvitePage', { showNav: true })}
    />
    <Shortcut
      icon={require('@/res/my/team/report.png')}
      title={I18n.t('marbel.teamReport')}
      onPress={() => NavigationService.navigate('CommissionDataPage', { tabRef: 'tab3' })}
    />
  </View>
);

type ShortcutProps = { icon: ImageProps['source']; title: string; onPress: () => void };

/**
 * Defined below its first use, which works because it is read only when `TeamShortcuts` renders.
 */
const Shortcut = ({ icon, title, onPress }: ShortcutProps) => (
  <UIButton style={styles.card} onPress={onPress}>
    <Image source={icon} />
    <Text style={styles.title} numberOfLines={2}>
      {title}
    </Text>
  </UIButton>
);

/**
 * `flex: 1` halves the width between the cards. `flexShrink` lets a long translation wrap beside
 * the icon, and `minHeight` lets the card grow with the second line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    ...Styles.row,
    ...Styles.center,
    flex: 1,
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { flexShrink: 1, fontWeight: '500' },
});
