/*
 * Opens a sheet over the page with two questions, their answers and one button at the foot. It is
 * a plain function and not a component, so a press handler can call it directly.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Text } from '@/ui/Text';

/** Tells what the showcase is that the AI fills, and why its products have to be added. */
export const explainShowcase = () =>
  PageOverlay.show(
    <Sheet
      title={I18n.t('active.component.aiShop')}
      foot={<SheetButton title={I18n.t('active.component.insertingProduct')} />}
    >
      <View style={styles.questions}>
        <Question title="active.component.question1" text="active.component.answer1" />
        <Question title="active.component.question2" text="active.component.answer2" />
      </View>
    </Sheet>,
  );

/**
 * Takes the keys of a question and its answer, and translates them when it is drawn.
 */
const Question = ({ title, text }: Record<'title' | 'text', TextKey>) => (
  <View style={styles.question}>
    <Text style={styles.title}>{I18n.t(title)}</Text>
    <Text style={styles.text}>{I18n.t(text)}</Text>
  </View>
);

/**
 * The gap between two questions is four times the one between a question and its answer, which
 * shows what belongs together.
 */
const styles = StyleSheet.create({
  questions: { gap: 16 },
  question: { gap: 4 },
  title: { lineHeight: 20, fontWeight: '500' },
  text: { lineHeight: 20, color: Colors.gray_808080 },
});
