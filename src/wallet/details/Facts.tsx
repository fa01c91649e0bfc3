import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /** A value is missing until it is known. What there is none of, `null`, is left out. */
  facts: readonly { name: string; value?: string | number | null }[];
  style?: StyleProp<ViewStyle>;
};

/** A white block of names and what they are, the most important first. */
export const Facts = ({ facts, style }: Props) => (
  <View style={[styles.block, style]}>
    {facts.filter(hasValue).map(({ name, value }, index) => (
      <View key={index} style={styles.line}>
        <Text style={index > 0 ? styles.name : styles.first}>{name}</Text>
        {value === undefined ? (
          <Outline width={96} />
        ) : (
          <Text style={[styles.value, index > 0 ? styles.name : styles.first]}>{value}</Text>
        )}
      </View>
    ))}
  </View>
);

const hasValue = ({ value }: Props['facts'][number]) => value !== null;

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: 8, padding: 16, backgroundColor: Colors.white },
  line: { ...Styles.between, gap: 12 },
  value: { textAlign: 'right' },
  first: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  name: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_666 },
});
