import { useContext } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { UserInfo } from '@/app/session/UserInfo';
import { levelBean } from '@/app/tools/levels';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { LevelRing } from './LevelRing';

const SIZE = 84;

/** The user's picture in a ring that shows the way to the next level. Leads to the explanation of levels. */
export function LevelAvatar({ user: { head, grade, bean = 0 } }: { user: Partial<UserInfo> }) {
  const { isDark } = useContext(Look);
  const progress = Math.round(10 * Math.min(1, bean / levelBean(grade))) / 10;
  return (
    <UIButton
      accessibilityLabel={I18n.t('my.levelTitle')}
      style={styles.frame}
      onPress={() => NavigationService.navigate('Level')}
    >
      <LevelRing progress={progress} size={SIZE} trackColor={isDark ? Colors.clear : Colors.white} />
      <Avatar head={head} size={76} />
      <ImageBackground
        source={isDark ? require('@/res/my/black/grade_d.png') : require('@/res/my/grade_bg.png')}
        style={styles.badge}
      >
        <Text style={[styles.grade, isDark && styles.darkGrade]}>L{grade}</Text>
      </ImageBackground>
    </UIButton>
  );
}

const styles = StyleSheet.create({
  frame: { ...Styles.center, width: SIZE, height: SIZE },
  badge: { ...Styles.center, position: 'absolute', right: 0, bottom: 3, width: 28, height: 28 },
  grade: { ...Styles.size_12, fontWeight: '600', color: Colors.red_FA0C43 },
  darkGrade: { color: Colors.white },
});
