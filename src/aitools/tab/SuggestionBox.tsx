/*
 * Draws a bubble with the suggestions and reports the step of a pressed button to its parent,
 * which decides what happens then. Without known cards the empty bubble keeps its place, a single
 * card stands still, and several take turns in a carousel with dots over them.
 */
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
  /**
   * Called only from cards that have a button; the others are plain text.
   */
  onStep: (step: Step) => void;
};

/** What the user could do next, as a bubble that the sign in the header speaks. */
export function SuggestionBox({ cards, onStep }: Props) {
  const { card: backgroundColor, text: color } = useContext(Look);
  if (cards?.length === 0) return null;
  // Also false while `cards` is undefined, so the carousel's condition below has to test `cards`
  // itself.
  const isSingle = cards?.length === 1;
  // Serves both the single card and the carousel. Only in the carousel does a card get the larger
  // bottom padding, which leaves room for the dots.
  const renderCard = ({ type, text, content, button }: SuggestionCard) => (
    <View key={type} style={[styles.card, !isSingle && styles.aboveDots]}>
      <Text style={[styles.text, { color }]}>{content || I18n.t(text)}</Text>
      {button && <PillButton title={I18n.t(button.title)} onPress={() => onStep(button.step)} />}
    </View>
  );
  return (
    <View>
      <View style={[styles.pointer, { backgroundColor }]} />
      <View style={[styles.bubble, { backgroundColor }]}>
        {isSingle && cards.map(renderCard)}
        {cards && !isSingle && (
          <Carousel
            items={cards}
            turnEvery={5000}
            renderItem={renderCard}
            renderOver={(page) => <PageDots count={cards.length} page={page} />}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The pointer is a square of 10 by 10, turned by 45 degrees. With a top of -5 its centre lies on
 * the bubble's upper edge, and the bubble, drawn later in the same colour, covers the lower half,
 * so that just a tip shows.
 */
const styles = StyleSheet.create({
  pointer: { position: 'absolute', top: -5, left: 27, width: 10, height: 10, transform: [{ rotate: '45deg' }] },
  bubble: { minHeight: 60, marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
  card: { ...Styles.row, flexGrow: 1, gap: 12, paddingHorizontal: 12, paddingVertical: 12 },
  aboveDots: { paddingBottom: 18 },
  text: { ...Styles.size_12, flex: 1 },
});
