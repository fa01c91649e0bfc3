/*
 * Draws a red bar over a white track from two numbers of the user's record, the grade and the
 * beans. `levelProgress` turns them into the width of the bar, and `missingBeans` into the amount
 * that is still needed. At the highest level the line about the next one is left out.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { UserInfo } from '@/app/session/UserInfo';
import { LEVEL_MAX, levelProgress, missingBeans } from '@/app/tools/levels';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { PictureCard } from '@/ui/display/PictureCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The user's level, and how far it is to the next one. */
export function LevelCard({ user: { head, grade = 1, bean = 0 } }: { user: Partial<UserInfo> }) {
  // A record without a grade counts as level 1 with 0 beans; these defaults stand in for
  // undefined, not for null. The cast tells the style's type that the width is a percentage.
  // `Number(grade)` keeps the sum numeric: a grade that came as the text "2" would otherwise give
  // "21" instead of 3.
  return (
    <PictureCard picture={require('@/res/my/level_bg.png')} style={styles.card}>
      <Picture url={head} askWidth={120} placeholder={require('@/res/my/level_nohead.png')} style={styles.head} />
      <ImageBackground source={require('@/res/my/level_level.png')} style={styles.ribbon}>
        <Text style={styles.grade}>L{grade}</Text>
      </ImageBackground>
      <Text style={[styles.text, styles.left]}>
        {I18n.t('my.exp')}: {bean}
      </Text>
      <View style={styles.track}>
        <View style={[styles.bar, { width: levelProgress(bean, grade) as `${number}%` }]} />
      </View>
      {grade < LEVEL_MAX && (
        <Text style={[styles.text, styles.right]}>
          {missingBeans(bean, grade)} {I18n.t('my.expLevel')} {Number(grade) + 1}
        </Text>
      )}
    </PictureCard>
  );
}

/**
 * The ribbon's negative margin lifts it 15 over the lower edge of the round picture. The track
 * hides what overflows, so that the bar stays within its rounded ends.
 */
const styles = StyleSheet.create({
  card: { ...Styles.center, aspectRatio: 343 / 184, paddingHorizontal: 12 },
  head: { width: 60, height: 60, borderRadius: 30 },
  ribbon: { ...Styles.center, width: 76, height: 26, marginTop: -15 },
  grade: { ...Styles.size_12, fontWeight: '700', color: Colors.red_FA0C43 },
  text: { ...Styles.size_12, color: Colors.white },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  track: {
    width: '100%',
    height: 12,
    marginVertical: 6,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  bar: { height: 12, borderRadius: 6, backgroundColor: Colors.red_FA0C43 },
});
