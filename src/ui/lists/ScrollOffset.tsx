import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollViewProps } from 'react-native';
import { useNativeDriver } from '@/platform/useNativeDriver';

/**
 * How far a list is scrolled. What is drawn by `value` moves on the phone's own side, however busy the script is:
 * `<PagedList renderScrollComponent={offset.renderScroll} />`.
 */
export class ScrollOffset {
  readonly value = new Animated.Value(0);
  /** The same as a number, a little later. */
  current = 0;
  private tellList?: ScrollViewProps['onScroll'];

  private move = Animated.event([{ nativeEvent: { contentOffset: { y: this.value } } }], {
    useNativeDriver,
    listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      this.current = event.nativeEvent.contentOffset.y;
      this.tellList?.(event);
    },
  });

  renderScroll = ({ onScroll, ...props }: ScrollViewProps) => {
    this.tellList = onScroll;
    return <Animated.ScrollView {...props} onScroll={this.move} />;
  };
}
