import { Component } from 'react';
import { Animated, Keyboard, type LayoutChangeEvent, PanResponder, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { useNativeDriver } from '@/platform/useNativeDriver';
import { Styles } from '@/ui/Styles';
import { isDraggedShut } from './isDraggedShut';

type Props = {
  /** How far the sheet is moved down. */
  dragged: Animated.Value;
  onClose: () => void;
};

/** Lies over the top of a sheet, which it closes when it is pressed or dragged down. */
export class SheetHandle extends Component<Props> {
  private height = 0;

  private gesture = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dy }) => this.props.dragged.setValue(dy > STEADY ? dy : 0),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (Math.abs(dy) <= STEADY || isDraggedShut(dy, 1000 * vy, this.height)) this._close();
      this._return();
    },
    onPanResponderTerminate: () => this._return(),
  });

  render() {
    return (
      <View style={styles.sheet} onLayout={this._measure}>
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel={I18n.t('spoken.close')}
          style={styles.area}
          {...this.gesture.panHandlers}
        >
          <View style={styles.bar} />
        </View>
      </View>
    );
  }

  _measure = ({ nativeEvent }: LayoutChangeEvent) => {
    this.height = nativeEvent.layout.height;
  };

  _close() {
    Keyboard.dismiss();
    this.props.onClose();
  }

  _return = () => Animated.timing(this.props.dragged, { toValue: 0, duration: 150, useNativeDriver }).start();
}

/** How far a finger may stray and still press, in points. */
const STEADY = 5;

const styles = StyleSheet.create({
  sheet: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  /** It reaches a little over the sheet, so that the bar keeps clear of a title. */
  area: { ...Styles.center, alignSelf: 'center', width: 150, height: 30, marginTop: -7 },
  bar: { width: 48, height: 4, borderRadius: 2, backgroundColor: '#EEE' },
});
