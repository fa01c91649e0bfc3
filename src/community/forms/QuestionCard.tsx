/*
 * Turns a survey question into a list of choices. It keeps no choice of its own: the chosen answer
 * is read from the question, so the caller must pass a changed question to show a new one.
 */
import { StyleSheet, View } from 'react-native';
import { asList } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { ChoiceList } from '@/ui/forms/ChoiceList';
import { Text } from '@/ui/Text';
import type { SurveyQuestion } from '../records';

type Props = {
  question: SurveyQuestion;
  /** Without it the answer stays as it is. */
  onChoose?: (answer: number) => void;
};

/** A question with its answers, of which one can be chosen. */
export function QuestionCard({ question: { question, answerList, submitAnswer }, onChoose }: Props) {
  // The answer's id is the key, and so what `onChoose` is given and what the first entry of
  // `submitAnswer` is compared with.
  const choices = asList(answerList).map(({ id, answer }) => ({ key: id, name: answer }));
  return (
    <View style={styles.card}>
      <Text style={styles.question}>{question}</Text>
      {choices.length > 0 && <ChoiceList choices={choices} chosen={submitAnswer?.[0]} onChoose={onChoose} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingBottom: 4, paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.white },
  question: { marginBottom: 12, lineHeight: 20, fontWeight: '600' },
});
