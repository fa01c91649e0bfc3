/*
 * Shows a caption with a pressable line under it that holds the chosen value, or a fainter
 * placeholder while there is none. Choosing happens elsewhere, in what onPress opens.
 */
import { Image, StyleSheet } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { FormRow } from './FormRow';

type Props = { text: string; placeholder: string; value?: string | null; onPress: () => void };

/** A form row whose value is chosen on another page or in a sheet. */
export function ChooseRowView({ text, placeholder, value, onPress }: Props) {
  // An empty text counts as no value, just like null. The label joins caption and content, so a
  // screen reader gets "City: Bandung" rather than the value alone.
  return (
    <FormRow text={text}>
      <UIButton accessibilityLabel={`${text}: ${value || placeholder}`} style={styles.row} onPress={onPress}>
        <Text style={[styles.value, !value && styles.placeholder]}>{value || placeholder}</Text>
        <Image source={require('@/res/my/info_arrow.png')} />
      </UIButton>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, minHeight: 44, paddingVertical: 12 },
  value: { flex: 1, lineHeight: 20 },
  placeholder: { color: Colors.gray_B3B3B3 },
});
