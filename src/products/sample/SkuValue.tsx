/*
 * Draws one option of a radio group and keeps no state: the caller decides whether it is selected
 * or disabled, and hears of a press through `onPress`. The outer button carries the role and the
 * touch area, the inner view the visible face.
 */
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { skuImg?: string; valueName: string; selected: boolean; disabled: boolean; onPress: () => void };

/** One value of an attribute, such as a colour with its picture. */
export function SkuValue({ skuImg, valueName, selected, disabled, onPress }: Props) {
  // Later entries of a style array win, so a disabled value is grey even while it is selected.
  // `!!` keeps an empty `skuImg` from being rendered as a bare string, which React Native doesn't
  // allow outside a text.
  return (
    <UIButton
      accessibilityRole="radio"
      aria-checked={selected}
      style={styles.button}
      disabled={disabled}
      waitTime={0}
      onPress={onPress}
    >
      <View style={[styles.face, skuImg && styles.withPicture, selected && styles.selected]}>
        {!!skuImg && <Picture url={skuImg} askWidth={100} style={styles.picture} />}
        <Text style={[styles.text, selected && styles.selectedText, disabled && styles.disabledText]}>{valueName}</Text>
      </View>
    </UIButton>
  );
}

/**
 * The padding of 5 enlarges the touch area and the margin of -5 takes the same space back: around
 * a face 34 high the button measures 44 but still fills only 34 of its row.
 */
const styles = StyleSheet.create({
  button: { minWidth: 44, maxWidth: '100%', marginVertical: -5, paddingVertical: 5 },
  face: {
    ...Styles.row,
    justifyContent: 'center',
    gap: 8,
    minHeight: 34,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.gray_F5F4F9,
    backgroundColor: '#F5F5F5',
  },
  withPicture: { paddingLeft: 3, paddingVertical: 3, borderRadius: 4 },
  selected: { borderColor: Colors.red_FA0C43, backgroundColor: '#FFF2F5' },
  picture: { width: 46, height: 46, borderRadius: 2 },
  text: { ...Styles.size_12, flexShrink: 1 },
  selectedText: { color: Colors.red_FA0C43 },
  disabledText: { color: Colors.gray_B3B3B3 },
});
