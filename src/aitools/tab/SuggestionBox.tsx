import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { PillButton } from '@/ui/buttons/PillButton';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Step, SuggestionCard } from './suggestions';

type Props = {
  /** Missing until they are known. */
  cards?: SuggestionCard[];
  onStep: (step: Step) => void;
};

/** What the user could do next, as a bubble that the sign in the header speaks. */
export function SuggestionBox({ cards, onStep }: Props) {
  const { card: backgroundColor, text: color } = useContext(Look);
  if (cards?.length === 0) return null;
  const renderCard = ({ type, text, content, button }: SuggestionCard) => (
    <View key={type} style={styles.card}>
      <Text style={[styles.text, { color }]}>{content || I18n.t(text)}</Text>
      {button && <PillButton title={I18n.t(button.title)} onPress={() => onStep(button.step)} />}
    </View>
  );
  return (
    <View>
      <View style={[styles.pointer, { backgroundColor }]} />
      <View style={[styles.bubble, { backgroundColor }]}>
        {cards?.length === 1 && cards.map(renderCard)}
        {cards && cards.length > 1 && (
          <Carousel
            items={cards}
            turnEvery={5000}
            style={styles.carousel}
            renderItem={renderCard}
            renderOver={(page) => <PageDots count={cards.length} page={page} />}
          />
        )}
      </View>
    </View>
  );
}

const HEIGHT = 104;

const styles = StyleSheet.create({
  pointer: { position: 'absolute', top: -5, left: 27, width: 10, height: 10, transform: [{ rotate: '45deg' }] },
  bubble: { minHeight: HEIGHT, marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  carousel: { height: HEIGHT },
  card: { ...Styles.row, flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  text: { ...Styles.size_12, flex: 1 },
});
