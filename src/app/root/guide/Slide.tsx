import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';
import type { slides } from './slides';

type Props = (typeof slides)[number] & {
  /** What can be done here. */
  children?: ReactNode;
};

/** A picture and what it means. */
export function Slide({ image, title, text, children }: Props) {
  return (
    <View style={styles.slide}>
      <View style={styles.above} />
      <Image source={image} />
      <Text style={styles.title}>{I18n.t(title)}</Text>
      <Text style={styles.text}>{I18n.t(text)}</Text>
      <View style={styles.below}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', backgroundColor: Colors.white },
  above: { flex: 2 },
  title: { marginTop: 7, paddingHorizontal: 24, fontSize: 20, lineHeight: 28, fontWeight: '500', textAlign: 'center' },
  /** Room for two lines, whatever it says: the picture stands at the same height on every slide. */
  text: {
    minHeight: 40,
    marginTop: 14,
    paddingHorizontal: 49,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.gray_808080,
  },
  below: { flex: 3, justifyContent: 'center' },
});
