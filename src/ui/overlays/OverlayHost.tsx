import { observer } from 'mobx-react';
import { Component, createContext } from 'react';
import { Animated, Keyboard, KeyboardAvoidingView, type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';
import { SCREEN_HEIGHT } from '@/app/ScreenMetrics';
import { onBackKey } from '@/platform/backKey';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import type { Overlay } from './Overlay';

/** Closes the overlay in which a component is drawn. */
export const CloseOverlay = createContext(() => {});

type Props = { overlay: Overlay };

/** The place of an overlay above the pages. */
export const OverlayHost = observer(({ overlay }: Props) => overlay.element && <OverlayLayer overlay={overlay} />);

/** Draws an overlay's element on a dim layer, above the keyboard. The back key closes it. */
@observer
class OverlayLayer extends Component<Props> {
  private height = new Animated.Value(SCREEN_HEIGHT);
  private stopListening?: () => void;

  // Not earlier: the key is first offered to who listened last.
  componentDidMount() {
    this.stopListening = onBackKey(this._closeOnBackKey);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { element, showing, opening, options, closing, hidden, hide } = this.props.overlay;
    const shown = hidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
    const place = options.isCenter
      ? { opacity: shown, transform: [{ scale: hidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] }) }] }
      : { transform: [{ translateY: Animated.multiply(hidden, this.height) }] };
    return (
      <KeyboardAvoidingView behavior="padding" style={[styles.layer, options.isCenter && Styles.center]}>
        <Animated.View style={[styles.dim, { opacity: shown }]} />
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={this._pressBeside} />
        <Animated.View
          key={opening}
          style={[place, { pointerEvents: closing ? 'none' : 'auto' }]}
          onLayout={this._open}
        >
          <CloseOverlay.Provider key={showing} value={hide}>
            {element}
          </CloseOverlay.Provider>
        </Animated.View>
      </KeyboardAvoidingView>
    );
  }

  _open = ({ nativeEvent }: LayoutChangeEvent) => {
    this.height.setValue(nativeEvent.layout.height);
    this.props.overlay.open(nativeEvent.layout.height);
  };

  _pressBeside = () => {
    const { options, hide } = this.props.overlay;
    Keyboard.dismiss();
    if (options.enableBackgroundTouchClose !== false) hide();
  };

  _closeOnBackKey = () => {
    const { closing, hide } = this.props.overlay;
    if (closing) return false;
    hide();
    return true;
  };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: Colors.gray_000_75 },
});
