import { type ReactNode, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { onBackKey } from '@/platform/backKey';
import { useFootSpace } from './insets';

type Props = {
  /** How far below the page's top it hangs. */
  top: number;
  onClose: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Hangs over a page, right below the button that opened it, or higher where there is too little room. A press beside it
 * closes it, as does the back key.
 */
export function DropDown({ top, onClose, children, style }: Props) {
  const paddingBottom = useFootSpace();
  const closeByKey = () => {
    onClose();
    return true;
  };
  useEffect(() => onBackKey(closeByKey), []);
  return (
    <View style={[StyleSheet.absoluteFill, { paddingBottom }]}>
      <Pressable accessibilityLabel={I18n.t('spoken.close')} style={StyleSheet.absoluteFill} onPress={onClose} />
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
