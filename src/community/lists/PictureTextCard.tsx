/*
 * Lays a title and a text with highlighted values over a picture. The text comes as the pairs of
 * piece and value that valuedText or valuedTip make; each pair is nested in one outer Text, so
 * that they flow as a single paragraph and numberOfLines limits the whole.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { valuedText } from './valuedText';

type Props = { title?: string; text: ReturnType<typeof valuedText>; picture?: string; numberOfLines?: number };

/** A heading and a text with red values, on a picture from the server that shows something at its right. */
export const PictureTextCard = ({ title, text, picture, numberOfLines }: Props) => (
  <View style={styles.card}>
    <Picture url={picture} style={StyleSheet.absoluteFill} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text} numberOfLines={numberOfLines}>
      {text.map(({ piece, value }, index) => (
        <Text key={index} style={styles.text}>
          {piece}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
    </Text>
  </View>
);

/**
 * The right padding of 28% keeps the words off the picture's motif, and the hidden overflow cuts
 * the picture to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: 6,
    minHeight: 100,
    padding: 12,
    paddingRight: '28%',
    borderRadius: 8,
    overflow: 'hidden',
  },
  title: { ...Styles.size_16, fontWeight: '700' },
  text: Styles.size_12,
  value: { ...Styles.size_12, fontWeight: '700', color: Colors.red_FA0C43 },
});
