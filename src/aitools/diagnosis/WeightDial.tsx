/*
 * Draws a weight as a pointer over a half circle, with the figure in the middle. The weight sets
 * the angle and the text, while `isOff` only picks the pictures and the colour of the end labels.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { figureText } from './figures';

/** Shows a weight between 0 and 100 on a half circle. */
export function WeightDial({ weight, isOff }: { weight?: number; isOff: boolean }) {
  // Each entry of `pictures` is a pair in this order: the dial, then the pointer.
  const [dial, pointer] = isOff ? pictures.off : pictures.on;
  // 180 degrees over 100 points make 1.8 per point: 25 turns it by 45 degrees and 50 by 90. The
  // limits keep the pointer on the arc, and an unknown weight rests at 0. The text isn't limited:
  // 120 would read "120" with the pointer at 180 degrees.
  const rotate = `${1.8 * Math.min(100, Math.max(0, weight ?? 0))}deg`;
  return (
    <ImageBackground source={dial} style={styles.dial} imageStyle={styles.arc}>
      <View style={[styles.hand, { transform: [{ rotate }] }]}>
        <Image source={pointer} />
      </View>
      <ImageBackground source={require('@/res/my/dialogsis/mid_out.png')} style={styles.middle}>
        <View style={styles.disc}>
          <Text style={styles.weight}>{figureText(weight)}</Text>
        </View>
      </ImageBackground>
      <Text style={[styles.end, styles.lowest, isOff && styles.off]}>0</Text>
      <Text style={[styles.end, styles.highest, isOff && styles.off]}>100</Text>
    </ImageBackground>
  );
}

const pictures = {
  on: [require('@/res/my/dialogsis/bobot_bg.png'), require('@/res/my/dialogsis/bobot_icon.png')],
  off: [require('@/res/my/dialogsis/bobot_bg_off.png'), require('@/res/my/dialogsis/bobot_icon_off.png')],
} as const;

/** Where the middle of the half circle lies in its picture. */
const CENTER = { x: 120, y: 116 };
/** From there to the tip of the pointer. */
const REACH = 82;

/**
 * `hand` reaches equally far to both sides of `CENTER`, from 38 to 202, because a view turns about
 * its own middle. The pointer sits at its left end, hence 0 points left. Change `CENTER` or
 * `REACH` rather than single offsets.
 */
const styles = StyleSheet.create({
  dial: { width: 240, height: CENTER.y + 56 },
  arc: { height: 124 },
  hand: { position: 'absolute', top: CENTER.y - 5, left: CENTER.x - REACH, width: 2 * REACH },
  middle: { ...Styles.center, position: 'absolute', top: CENTER.y - 56, left: CENTER.x - 56, width: 112, height: 112 },
  disc: { ...Styles.center, width: 80, height: 80, borderRadius: 40, backgroundColor: Colors.white },
  weight: { ...Styles.size_32, fontWeight: '700' },
  end: { ...Styles.size_12, position: 'absolute', top: 130, width: 32, textAlign: 'center' },
  lowest: { left: 0, color: '#F70655' },
  highest: { right: 0, color: '#719EF7' },
  off: { color: Colors.gray_999 },
});
