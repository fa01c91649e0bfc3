import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from './Colors';
import { gradient } from './gradient';
import { useHeaderSize } from './insets';
import { NavBar } from './NavBar';

type Props = {
  /** Shows once the bar is white. */
  title?: string;
  /** Shows before. */
  pictureTitle?: string;
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  /** Where the bar begins to turn white, and where it is. */
  fade: [start: number, end: number];
  /** For a picture that white signs stand out from by themselves. */
  unshaded?: boolean;
  /** In the back button's place, as long as the picture shows. */
  pictureBack?: ReactNode;
  /** `tintColor` suits what lies below. */
  renderRight?: (tintColor: string) => ReactNode;
};

/** The header of a page that begins with a picture. It lets that through, and turns white as the page is scrolled. */
export function PictureBar(props: Props) {
  const { title = '', pictureTitle = '', scrolled, unshaded, pictureBack, renderRight } = props;
  const [start, end] = props.fade;
  const { height } = useHeaderSize();
  const fade = (outputRange: [number, number]) =>
    scrolled.interpolate({ inputRange: [start, end], outputRange, extrapolate: 'clamp' });

  const middle = (start + end) / 2;
  const [overPicture, setOverPicture] = useState(true);
  useEffect(() => {
    const listener = scrolled.addListener(({ value }) => setOverPicture(value < middle));
    return () => scrolled.removeListener(listener);
  }, [scrolled, middle]);

  return (
    <>
      {!unshaded && <Animated.View style={[styles.shade, { height: height + 60, opacity: fade([1, 0]) }]} />}
      <Animated.View style={[styles.ground, { height, opacity: fade([0, 1]) }]} />
      <NavBar
        title={overPicture ? pictureTitle : title}
        white={overPicture}
        renderLeft={overPicture && pictureBack}
        renderRight={renderRight?.(overPicture ? Colors.white : Colors.black_1A1A1A)}
        style={styles.bar}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.clear },
  ground: { position: 'absolute', top: 0, width: '100%', backgroundColor: Colors.white, pointerEvents: 'none' },
  shade: {
    ...gradient('linear-gradient(rgba(0, 0, 0, 0.4), rgba(0, 0, 0, 0.3) 50%, transparent)'),
    position: 'absolute',
    top: 0,
    width: '100%',
    pointerEvents: 'none',
  },
});
