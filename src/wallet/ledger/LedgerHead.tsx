/*
 * Draws the heading of the ledger and its three tabs. It keeps no state: the parent passes the
 * number of the chosen tab and learns of a press through `onChoose`. `LedgerPage` sends the same
 * number as the type of its query, so moving an entry of `tabs` would change which records a tab
 * asks for.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** What the ledger can be narrowed down to, in the order of the server's numbers. */
const tabs: TextKey[] = ['all', 'revenue', 'myIncome.withdrawalTab'];

/**
 * `tab` counts from 0, which is 'all'. `onChoose` is handed the pressed index even if that tab is
 * already chosen.
 */
type Props = { tab: number; onChoose: (tab: number) => void };

/**
 * With `tab` at 1, the second entry alone gets the violet frame and text, and `aria-selected`
 * tells screen readers the same.
 */
export const LedgerHead = ({ tab, onChoose }: Props) => (
  <View style={styles.head}>
    <Text style={styles.title}>{I18n.t('myIncome.history')}</Text>
    <View style={styles.tabs} role="tablist">
      {tabs.map((name, index) => (
        <UIButton
          key={name}
          accessibilityRole="tab"
          aria-selected={index === tab}
          style={styles.tab}
          onPress={() => onChoose(index)}
        >
          <View style={[styles.face, index === tab && styles.chosen]}>
            <Text style={[styles.name, index === tab && styles.chosenName]} numberOfLines={1}>
              {I18n.t(name)}
            </Text>
          </View>
        </UIButton>
      ))}
    </View>
  </View>
);

/**
 * Frame and text of the chosen tab share it, so they stay alike.
 */
const VIOLET = '#7A5CFF';

/**
 * The area to press is taller than the coloured face: 32 plus a padding of 6 above and below makes
 * 44.
 */
const styles = StyleSheet.create({
  head: { paddingTop: 16, paddingHorizontal: 16 },
  title: { ...Styles.size_16, fontWeight: '600' },
  tabs: { flexDirection: 'row', gap: 8, marginTop: 4 },
  tab: { flex: 1, paddingVertical: 6 },
  face: {
    ...Styles.center,
    height: 32,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_F5F4F9,
    backgroundColor: Colors.gray_F5F4F9,
  },
  chosen: { borderColor: VIOLET, backgroundColor: '#F3F0FF' },
  name: { ...Styles.size_12, color: Colors.gray_808080 },
  chosenName: { fontWeight: '500', color: VIOLET },
});
