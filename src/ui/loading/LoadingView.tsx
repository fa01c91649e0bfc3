/*
 * Turns a picture by running one animated value from 0 to 1 over and over, from mounting to
 * unmounting.
 */
import { Component } from 'react';
import { Animated, Easing, type ImageProps } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';

type Props = { source: ImageProps['source']; size?: number };

/** A picture that turns for as long as it is shown. */
export class LoadingView extends Component<Props> {
  private turn = new Animated.Value(0);

  componentDidMount() {
    const round = { toValue: 1, duration: 1000, easing: Easing.ease, useNativeDriver };
    // Each round begins at 0 again. The jump from 1 isn't seen, because 360 degrees look like
    // none.
    Animated.loop(Animated.timing(this.turn, round)).start();
  }

  componentWillUnmount() {
    // Without this the loop would go on after the picture is gone.
    this.turn.stopAnimation();
  }

  render() {
    const { source, size = 24 } = this.props;
    const rotate = this.turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
    return <Animated.Image source={source} style={{ width: size, height: size, transform: [{ rotate }] }} />;
  }
}
