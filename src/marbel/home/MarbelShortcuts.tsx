/*
 * Draws a card of icon buttons from a fixed table. Each entry joins a picture, a translation key
 * and a function that opens a page, so a shortcut is added by adding an entry. The title also
 * serves as the React key, so no two entries may share one. At a width of 33.33% three buttons
 * fill a row, and the six entries wrap into two rows.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Called bare by the entries below, so it must not depend on `this`.
 */
const { navigate } = NavigationService;

/**
 * `satisfies` makes a mistyped title a compile error.
 */
const shortcuts = [
  {
    icon: require('@/res/marbel/about.png'),
    title: 'marbel.aboutMarbel',
    // `isBoss` selects the Marbel's introduction; the same page otherwise explains the Tollan Pro.
    open: () => navigate('MarbelIntroductionPage', { isBoss: true }),
  },
  {
    icon: require('@/res/marbel/commission.png'),
    title: 'marbel.especialKomis',
    open: () => navigate('SharesPage'),
  },
  {
    icon: require('@/res/marbel/report.png'),
    title: 'marbel.teamReport',
    open: () => navigate('CommissionDataPage', { tabRef: 'tab3' }),
  },
  {
    icon: require('@/res/marbel/orders.png'),
    title: 'marbel.teamOrder',
    open: () => navigate('AffiliateOrdersPage', { tabTypeIndex: 1 }),
  },
  {
    icon: require('@/res/marbel/requests.png'),
    title: 'marbel.teamApply',
    open: () => navigate('RequestsPage'),
  },
  {
    icon: require('@/res/marbel/invite.png'),
    title: 'marbel.inviteMember',
    open: () => navigate('InvitePage', { showNav: true }),
  },
] satisfies { icon: unknown; title: TextKey; open: () => void }[];

/** From a Marbel's home to all that a Marbel can do. */
export const MarbelShortcuts = () => (
  <View style={styles.card}>
    {shortcuts.map(({ icon, title, open }) => (
      <UIButton key={title} style={styles.shortcut} onPress={open}>
        <Image source={icon} />
        <Text style={styles.title}>{I18n.t(title)}</Text>
      </UIButton>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  shortcut: { alignItems: 'center', width: '33.33%', gap: 2, paddingHorizontal: 4 },
  title: { ...Styles.size_12, textAlign: 'center' },
});
