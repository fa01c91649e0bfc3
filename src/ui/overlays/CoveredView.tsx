import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/ui/Colors';

type Props = ViewProps & {
  /** What lies over a part of the page, if anything does. */
  cover?: ReactNode;
  /** Where it begins: above that the page can be used. */
  top?: number;
  backgroundColor?: string;
};

/** For pages to come. A page, or a piece of one, of which everything below `top` can be covered. */
export const CoveredView = ({ cover, top = 0, backgroundColor = Colors.clear, children, style, ...view }: Props) => (
  <View {...view} style={[styles.view, style]}>
    {children}
    {cover && <View style={[styles.cover, { top, backgroundColor }]}>{cover}</View>}
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1 },
  cover: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
});
