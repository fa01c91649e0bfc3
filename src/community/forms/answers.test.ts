/*
 * Follows a survey on its way back to the server: withChoices puts the chosen answers into the
 * questions, isComplete judges the result, and answered builds what is sent.
 */
import type { Survey } from '../records';
import { answered, type Chosen, isComplete, withChoices } from './answers';

const answerList = [
  { id: 1, answer: 'Yes' },
  { id: 2, answer: 'No' },
];
/**
 * Questions 10 and 20 offer answers and so need one; 30 has no answerList and never holds up
 * completeness.
 */
const survey: Survey & { batch: string } = {
  id: 7,
  batch: 'spring',
  questionList: [
    { id: 10, question: 'A?', answerList },
    { id: 20, question: 'B?', answerList },
    { id: 30, submitAnswer: [] },
  ],
};

test.each<[string, Survey, Chosen, boolean]>([
  ['nothing chosen', survey, {}, false],
  ['one answer missing', survey, { 10: 1 }, false],
  ['all chosen', survey, { 10: 1, 20: 2 }, true],
  ['an answer that the server knows', { questionList: [{ id: 10, answerList, submitAnswer: [1] }] }, {}, true],
])('%s', (_, of, chosen, complete) => {
  expect(isComplete(withChoices(of, chosen))).toBe(complete);
});

test('the answers go back with all that came, but for the questions', () => {
  // toEqual ignores keys that are undefined, so { id: 30 } matches a question whose submitAnswer
  // is undefined.
  expect(answered(survey, withChoices(survey, { 10: 1, 20: 2 }))).toEqual({
    id: 7,
    batch: 'spring',
    questionList: [{ id: 10, submitAnswer: [1] }, { id: 20, submitAnswer: [2] }, { id: 30 }],
  });
});
