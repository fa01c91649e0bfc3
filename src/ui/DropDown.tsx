import { Component, type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { onBackKey } from '@/platform/backKey';

type Props = {
  /** How far below the page's top it hangs. */
  top: number;
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Hangs over a page, right below the button that opened it. A press beside it closes it, as does the back key. */
export class DropDown extends Component<Props> {
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = onBackKey(() => {
      this.props.onClose();
      return true;
    });
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { top, onClose, children, style } = this.props;
    return (
      <View style={StyleSheet.absoluteFill}>
        <Pressable accessibilityLabel={I18n.t('spoken.close')} style={StyleSheet.absoluteFill} onPress={onClose} />
        <View style={[styles.panel, { top }, style]} accessibilityRole="radiogroup">
          {children}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  panel: { position: 'absolute' },
});
