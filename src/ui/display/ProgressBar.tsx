import { useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';

type Props = {
  /** From 0 to 1; what is no number counts as 0. */
  share: number;
  colors?: [from: string, to: string];
  /** Whether the bar grows from the left when it comes into sight. */
  grows?: boolean;
  /** Of the track: its height and colour, among others. */
  style?: StyleProp<ViewStyle>;
};

/** How much of something is done. */
export function ProgressBar({ share, colors = ['#FFB7C7', Colors.red_FA0C43], grows, style }: Props) {
  const grown = useRef(new Animated.Value(grows ? 0 : 1)).current;
  useEffect(() => {
    if (grows)
      Animated.timing(grown, { toValue: 1, duration: 800, easing: Easing.linear, useNativeDriver: false }).start();
  }, [grown, grows]);

  const width = grown.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${100 * (share || 0)}%`] });
  return (
    <View style={[styles.track, style]}>
      <Animated.View style={[styles.bar, gradient(`linear-gradient(90deg, ${colors.join(', ')})`), { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 4, overflow: 'hidden', backgroundColor: Colors.gray_F2F2F2 },
  bar: { height: '100%', borderRadius: 4 },
});
