import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { Animated, Keyboard, KeyboardAvoidingView, type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onBackKey } from '@/platform/backKey';
import { outOfReach } from '@/platform/outOfReach';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { CloseBeside } from './CloseBeside';
import { hideSigns } from './hideSigns';
import type { Overlay } from './Overlay';
import { SheetHandle } from './SheetHandle';

/** How soon after the tap that has opened a sheet the second one of a double tap can come, in milliseconds. */
const DOUBLE_TAP = 300;

type Props = {
  overlay: Overlay;
  /** Whether another one lies over it. */
  isCovered: boolean;
  /** The overlay's element. */
  children: ReactNode;
};

/**
 * Draws an overlay's element on a dim layer. It has the room between the status bar and the keyboard: one that would be
 * higher is as high as that. The back key closes it, or what VoiceOver has in its place.
 */
@observer
export class OverlayLayer extends Component<Props> {
  static contextType = SafeAreaInsetsContext;
  /** Until it has been measured an element waits far below. */
  private height = new Animated.Value(2000);
  /** How far a finger has moved it down. */
  private dragged = new Animated.Value(0);
  private stopListening?: () => void;

  // Not earlier: the key is first offered to who listened last.
  componentDidMount() {
    this.stopListening = onBackKey(this._closeOnBackKey, this.props.overlay.level);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { overlay, isCovered, children } = this.props;
    const { opening, options, closing, hidden, hide } = overlay;
    const { isCenter, isDraggable, closesBesideOnly } = options;
    const shown = hidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
    const place = isCenter
      ? { opacity: shown, transform: [{ scale: hidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] }) }] }
      : { transform: [{ translateY: Animated.add(Animated.multiply(hidden, this.height), this.dragged) }] };
    const { top, bottom } = this.context as EdgeInsets;
    return (
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={-bottom} // what a sheet leaves free for the phone's own bar may lie under the keyboard
        style={[styles.layer, isCenter && Styles.center, { paddingTop: top + 10 }]}
        aria-hidden={isCovered}
        {...outOfReach(isCovered)}
        accessibilityViewIsModal
        onAccessibilityEscape={hide}
      >
        <Animated.View style={[styles.dim, { opacity: shown }]} />
        {closesBesideOnly ? (
          <CloseBeside onPress={this._pressBeside} />
        ) : (
          <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={this._pressBeside} />
        )}
        <Animated.View
          key={opening}
          style={[styles.element, isCenter && styles.box, place, { pointerEvents: closing ? 'none' : 'box-none' }]}
          onLayout={this._open}
          {...outOfReach(closing)}
        >
          {children}
          {isDraggable && <SheetHandle dragged={this.dragged} onClose={hide} />}
        </Animated.View>
      </KeyboardAvoidingView>
    );
  }

  _open = ({ nativeEvent }: LayoutChangeEvent) => {
    this.height.setValue(nativeEvent.layout.height);
    this.props.overlay.open(nativeEvent.layout.height);
  };

  /** A question in the middle of the screen waits for its answer. */
  _pressBeside = () => {
    const { options, shownAt } = this.props.overlay;
    if (Date.now() - shownAt < DOUBLE_TAP) return;
    Keyboard.dismiss();
    if (!options.isCenter && options.enableBackgroundTouchClose !== false) this._close();
  };

  _closeOnBackKey = () => {
    if (this.props.overlay.closing) return false;
    this._close();
    return true;
  };

  /** What was asked for in a sheet goes with it. */
  _close() {
    hideSigns();
    this.props.overlay.hide();
  }
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: Colors.gray_000_75 },
  element: { flexShrink: 1 },
  box: { width: '100%', alignItems: 'center' },
});
