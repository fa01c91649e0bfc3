/*
 * Draws the user's picture inside a progress ring, with the level on a badge at the lower right.
 * The ring compares the user's beans with the number that levelBean gives for the grade. Pressing
 * it opens the page about levels.
 */
import { useContext } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { UserInfo } from '@/app/session/UserInfo';
import { levelBean } from '@/app/tools/levels';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { CircleProgress } from '@/ui/display/CircleProgress';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

const LEVEL_COLORS = ['#C6DDF7', '#F7A8BE'] as const;

/** The user's picture in a ring that shows the way to the next level. Leads to the explanation of levels. */
export function LevelAvatar({ user: { head, grade, bean = 0 } }: { user: Partial<UserInfo> }) {
  const { isDark } = useContext(Look);
  // The share is capped at 1 and rounded to tenths, so the ring moves in ten steps. With 130 beans
  // of 400 it is 0.325, which becomes 3.25, then 3, then 0.3. A share below 0.05 leaves the ring
  // empty, and one from 0.95 on fills it.
  const progress = Math.round(10 * Math.min(1, bean / levelBean(grade))) / 10;
  return (
    <UIButton accessibilityLabel={I18n.t('my.levelTitle')} onPress={() => NavigationService.navigate('LevelPage')}>
      <CircleProgress
        progress={progress}
        size={84}
        color={LEVEL_COLORS}
        trackColor={isDark ? Colors.clear : Colors.white}
        fromTop
      >
        <Avatar head={head} size={76} />
      </CircleProgress>
      <ImageBackground
        source={isDark ? require('@/res/my/black/grade_d.png') : require('@/res/my/grade_bg.png')}
        style={styles.badge}
      >
        <Text style={[styles.grade, isDark && styles.darkGrade]}>L{grade}</Text>
      </ImageBackground>
    </UIButton>
  );
}

/**
 * The badge is placed absolutely, so it lies over the ring of 84 and takes no room in the layout.
 */
const styles = StyleSheet.create({
  badge: { ...Styles.center, position: 'absolute', right: 0, bottom: 3, width: 28, height: 28 },
  grade: { ...Styles.size_12, fontWeight: '600', color: Colors.red_FA0C43 },
  darkGrade: { color: Colors.white },
});
