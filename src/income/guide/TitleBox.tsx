/*
 * Draws a rounded card with a centered title between two ornaments, and its children in a padded
 * column below. Colors come from the surrounding `Look`.
 */
import { type ReactNode, useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** One of the ways to earn more. */
export function TitleBox({ title, children }: { title: string; children: ReactNode }) {
  const { card, text } = useContext(Look);
  return (
    <View style={[styles.box, { backgroundColor: card }]}>
      <View style={styles.heading}>
        <Image source={require('@/res/income/guide/tl_img.png')} />
        <Text style={[styles.title, { color: text }]}>{title}</Text>
        <Image source={require('@/res/income/guide/tr_img.png')} />
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/**
 * `overflow` clips the heading's own background to the round corners. The body's gap parts direct
 * children only; wrap those that should stand close together.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: 'hidden' },
  heading: {
    ...Styles.row,
    justifyContent: 'center',
    gap: 10,
    height: 44,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  title: { ...Styles.size_16, fontWeight: '600' },
  body: { gap: 16, padding: 16 },
});
