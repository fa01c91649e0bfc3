import { useEffect, useRef, useState } from 'react';
import {
  type ImageProps,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Chip } from './Chip';

type Props = {
  texts: readonly string[];
  /** Small pictures behind the texts. */
  marks?: readonly ImageProps['source'][];
  /** What the chosen one's text and picture say together, for those who don't see it. */
  chosenLabel?: string;
  chosen: number;
  onPress: (index: number) => void;
  /** The space beside the first and the last one: the row itself reaches from edge to edge. */
  inset?: number;
  style?: StyleProp<ViewStyle>;
};

/** A row of chips of which one is chosen. It comes to the middle where there are more than fit. */
export function ChipRow({ texts, marks, chosenLabel, chosen, onPress, inset = 0, style }: Props) {
  const row = useRef<ScrollView>(null);
  const [places] = useState<LayoutRectangle[]>([]);
  const [width, setWidth] = useState(0);

  const showChosen = (animated: boolean) => {
    const place = places[chosen];
    if (place) row.current?.scrollTo({ x: place.x + (place.width - width) / 2, animated });
  };
  useEffect(() => showChosen(true), [chosen]);
  useEffect(() => showChosen(false), [width]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={[styles.chips, { paddingHorizontal: inset }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {texts.map((text, index) => (
        <Chip
          key={index} // two may have the same name
          radio
          text={text}
          mark={marks?.[index]}
          label={index === chosen ? chosenLabel : undefined}
          chosen={index === chosen}
          onPress={() => onPress(index)}
          onLayout={({ nativeEvent }) => {
            places[index] = nativeEvent.layout;
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: -7 },
  chips: { gap: 8, paddingVertical: 7 },
});
