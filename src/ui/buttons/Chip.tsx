import { Image, type ImageProps, StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { UIButton } from './UIButton';

type Props = {
  text: string;
  /** Missing where nothing is chosen, but done at once. */
  chosen?: boolean;
  onPress: () => void;
  /** A small picture behind the text. */
  mark?: ImageProps['source'];
  /** What the text and the picture say together, for those who don't see it. */
  label?: string;
  /** Always one of the row is chosen. */
  radio?: boolean;
  onLayout?: ViewProps['onLayout'];
};

/** A small button in a row of them. It is red when chosen, and can be pressed 44 points high. */
export const Chip = ({ text, chosen, onPress, mark, label, radio, onLayout }: Props) => (
  <UIButton
    accessibilityRole={radio ? 'radio' : 'button'}
    accessibilityLabel={label}
    {...{ [radio ? 'aria-checked' : 'aria-selected']: chosen }}
    style={styles.button}
    onPress={onPress}
    onLayout={onLayout}
  >
    <View style={[styles.face, chosen && styles.chosen]}>
      <Text style={[styles.text, chosen && styles.chosenText]} numberOfLines={1}>
        {text}
      </Text>
      {mark && <Image source={mark} tintColor={chosen ? Colors.red_FA0C43 : undefined} />}
    </View>
  </UIButton>
);

const styles = StyleSheet.create({
  button: { minWidth: 44, maxWidth: '100%', marginVertical: -7, paddingVertical: 7 },
  face: {
    ...Styles.row,
    justifyContent: 'center',
    gap: 4,
    minHeight: 30,
    paddingVertical: 4,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_F6F5FA,
    backgroundColor: Colors.gray_F6F5FA,
  },
  chosen: { borderColor: Colors.red_FA0C43, backgroundColor: Colors.white },
  text: { ...Styles.size_12, flexShrink: 1 },
  chosenText: { color: Colors.red_FA0C43 },
});
