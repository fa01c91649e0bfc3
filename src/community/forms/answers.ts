import { asList } from '@/app/tools/untrusted';
import type { Survey, SurveyQuestion } from '../records';

/** The answers that the user has chosen, by question. */
export type Chosen = Record<number, number | undefined>;

/** The questions with the user's choices in them. What the server knew of them stays until another one is chosen. */
export const withChoices = ({ questionList }: Survey, chosen: Chosen) =>
  asList(questionList).map((question) => {
    const answer = chosen[question.id];
    return answer === undefined ? question : { ...question, submitAnswer: [answer] };
  });

const isAnswered = ({ submitAnswer }: SurveyQuestion) => asList(submitAnswer).length > 0;

/** Whether nothing is left to answer. Some questions are mere texts. */
export const isComplete = (questions: SurveyQuestion[]) =>
  questions.every((question) => asList(question.answerList).length === 0 || isAnswered(question));

/** The questionnaire as it goes back to the server: with answers in the place of questions. Mere texts have none. */
export const answered = (survey: Survey, questions: SurveyQuestion[]): Survey => ({
  ...survey,
  questionList: questions.map((question) => ({
    id: question.id,
    submitAnswer: isAnswered(question) ? question.submitAnswer : undefined,
  })),
});
