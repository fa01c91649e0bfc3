/*
 * Makes one pressable row of an optional icon, a title with an optional note, an optional value
 * and an arrow. The colours come from the surrounding `Look`, and the images are tinted with them
 * too.
 */
import { useContext } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /**
   * Only its shape shows, because the tint replaces its own colours.
   */
  icon?: ImageProps['source'];
  title: string;
  /** A second, fainter line. */
  note?: string;
  /** What is set there now. */
  value?: string;
  onPress: () => void;
};

/** A way to another page, on a card with others. */
export function MenuRow({ icon, title, note, value, onPress }: Props) {
  const { text, faintText } = useContext(Look);
  return (
    <UIButton style={styles.row} onPress={onPress}>
      {icon && <Image source={icon} tintColor={text} />}
      <View style={styles.texts}>
        <Text style={{ color: text }}>{title}</Text>
        {note && <Text style={[styles.note, { color: faintText }]}>{note}</Text>}
      </View>
      {value && (
        <Text style={[styles.value, { color: faintText }]} numberOfLines={1}>
          {value}
        </Text>
      )}
      <Image source={require('@/res/my/my_route_button.png')} tintColor={faintText} />
    </UIButton>
  );
}

/**
 * The texts take the free width, which keeps value and arrow at the right. The height is a
 * minimum, so a note or a wrapped title can make the row taller.
 */
const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, minHeight: 50, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  note: Styles.size_12,
  value: { ...Styles.size_12, flexShrink: 1 },
});
