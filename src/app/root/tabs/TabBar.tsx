/*
 * Draws a row of equally wide tabs, taking label and icons from a fixed table. It keeps no state:
 * the caller says which tabs there are, which one is current, whether the bar is dark and what a
 * press does. The start outline uses it without a handler, as a mere picture.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TabName } from '@/app/navigation/Routes';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { useTabBarSize } from '@/ui/insets';
import { Text } from '@/ui/Text';

type Tab = {
  label: TextKey;
  /**
   * React Native's `require` of an image gives a number. This icon also steps in where a special
   * one is missing.
   */
  icon: number;
  /** The icon of the tab that is shown, on a light and on a dark bar. */
  current?: number;
  currentDark?: number;
};

/**
 * The paths are written out because the bundler has to find them without running the code; they
 * can't be put together from the name. 'aiTools' has no `current` icon, since `MyTab` makes the
 * bar dark whenever that tab is shown.
 */
const tabs: Record<TabName, Tab> = {
  home: {
    label: 'tab.home',
    icon: require('@/res/tab/home.png'),
    current: require('@/res/tab/home_current.png'),
  },
  community: {
    label: 'tab.community',
    icon: require('@/res/tab/community.png'),
    current: require('@/res/tab/community_current.png'),
  },
  aiTools: {
    label: 'tab.aitools',
    icon: require('@/res/tab/aiTools.png'),
    currentDark: require('@/res/tab/aiTools_dark.png'),
  },
  income: {
    label: 'tab.income',
    icon: require('@/res/tab/income.png'),
    current: require('@/res/tab/income_current.png'),
  },
  my: {
    label: 'tab.my',
    icon: require('@/res/tab/my.png'),
    current: require('@/res/tab/my_current.png'),
    currentDark: require('@/res/tab/my_dark.png'),
  },
};

type Props = {
  /**
   * Their order is the order on the screen.
   */
  names: TabName[];
  current: TabName;
  /** Below a dark page the bar is dark too. */
  isDark?: boolean;
  onPress?: (name: TabName) => void;
};

/** The bar at the foot of the main pages. */
export function TabBar({ names, current, isDark, onPress }: Props) {
  // `useTabBarSize` is a hook, so it must run on each render and can't move behind a condition.
  // Later styles win: the dark colours replace those of `bar`.
  return (
    <View style={[styles.bar, useTabBarSize(), isDark && styles.darkBar]} accessibilityRole="tablist">
      {names.map((name) => {
        const isCurrent = name === current;
        const { label, icon, current: currentIcon, currentDark } = tabs[name];
        // A current 'my' on a dark bar gets `currentDark`. A current 'home' on a dark bar has
        // none, and a tab that isn't current yields false; both fall back to `icon`.
        const shownIcon = (isCurrent && (isDark ? currentDark : currentIcon)) || icon;
        return (
          <Pressable
            key={name}
            style={styles.tab}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            onPress={() => onPress?.(name)}
          >
            <Image source={shownIcon} style={styles.icon} />
            <Text
              style={[styles.label, isCurrent && (isDark ? styles.currentDarkLabel : styles.currentLabel)]}
              numberOfLines={1}
            >
              {I18n.t(label)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The dark bar's border has the colour of its background, so the line at the top vanishes there.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: Colors.gray_F2F2F2,
    backgroundColor: Colors.white,
  },
  darkBar: { borderColor: '#252525', backgroundColor: '#252525' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  icon: { width: 24, height: 24 },
  label: { fontSize: 10, lineHeight: 14, color: '#BCBBC0' },
  currentLabel: { color: Colors.black_000 },
  currentDarkLabel: { color: Colors.white },
});
