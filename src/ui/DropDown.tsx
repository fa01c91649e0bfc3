import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackKey } from '@/platform/backKey';
import { useFootSpace } from './insets';
import { CloseBeside } from './overlays/CloseBeside';

type Props = {
  /** How far below the page's top it hangs. */
  top: number;
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Hangs over a page, right below the button that opened it, or higher where there is too little room. A press beside it
 * closes it, as does the back key, or what VoiceOver has in its place.
 */
export function DropDown({ top, onClose, children, style }: Props) {
  const paddingBottom = useFootSpace();
  const closeByKey = () => {
    onClose();
    return true;
  };
  useEffect(() => onBackKey(closeByKey), []);
  return (
    <View collapsable={false} style={[StyleSheet.absoluteFill, { paddingBottom }]} onAccessibilityEscape={onClose}>
      <CloseBeside onPress={onClose} />
      <View style={[styles.above, { height: top }]} />
      <View style={style} accessibilityRole="radiogroup">
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { flexShrink: 1, pointerEvents: 'none' },
});
