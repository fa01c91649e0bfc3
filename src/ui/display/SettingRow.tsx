/*
 * Draws one pressable row: an optional picture, a title with an optional second line, the present
 * value and an arrow. The column of texts takes the free width, which pushes the value and the
 * arrow to the right edge. The row keeps no state and only hands the press on.
 */
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  icon?: ImageProps['source'];
  title: string;
  /** A line under the title. */
  text?: string;
  /** What is set now. */
  value?: string;
  onPress: () => void;
};

/** A row that leads to a page, as the settings list them. */
export function SettingRow({ icon, title, text, value, onPress }: Props) {
  return (
    <UIButton style={styles.row} onPress={onPress}>
      {icon && <Image source={icon} />}
      <View style={styles.texts}>
        <Text>{title}</Text>
        {text && <Text style={styles.text}>{text}</Text>}
      </View>
      {value && (
        <Text style={styles.value} numberOfLines={1}>
          {value}
        </Text>
      )}
      <Image source={require('@/res/my/my_route_button.png')} style={styles.arrow} />
    </UIButton>
  );
}

/**
 * The height is a minimum, so a second line can make the row taller. A long value shrinks and is
 * cut to its one line.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, minHeight: 48, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
  text: { ...Styles.size_12, color: Colors.gray_999 },
  value: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_999 },
  arrow: { tintColor: Colors.gray_666 },
});
