/*
 * Builds the routes for the questionnaire card, the questionnaire itself and complaints about
 * posts. The texts are read once, when the routes are built, and become numbered questions that
 * reading and submitting share. Answers are kept per person in `community.answers`; an entry there
 * changes the card, marks the survey as finished and blocks a second submission. A complaint has
 * to name one of the reasons that the client was offered before it is added to
 * `community.complaints`.
 */
import { Hono } from 'hono';
import type { Complaint, ResourceNiche, Survey } from '@/community/records';
import { CoinSource } from '@/follows/records';
import { answer, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import type { Community } from '../world/Community';
import { readContent } from '../world/catalogue';
import { findPost } from './findPost';

/** The coins that the card of the questionnaire promises. */
const COINS_OF_QUESTIONNAIRE = 20;
const QUESTIONNAIRE = 1;

/** The post that explains what campaigns pay. */
const ABOUT_CAMPAIGNS = 27;

type Questionnaire = {
  title: string;
  card: string;
  values: string[];
  cardOfAnswered: string;
  description: string;
  questions: { question: string; answers: string[] }[];
};

const REASONS = ['Spam atau iklan', 'Penipuan', 'Kata-kata kasar', 'Hoaks', 'Meniru karya orang lain', 'Lainnya'];

/** The card above the posts with its questionnaire, and complaints about posts. */
export function communityForms(community: Community, files: string) {
  const { title, card, values, cardOfAnswered, description, questions } = readContent<Questionnaire>('questionnaire');
  const cards: Record<string, ResourceNiche> = {
    COMMUNITY: {
      isShow: true,
      title,
      content: card,
      placeholderStrList: values,
      backgroundImageUrl: `${files}/community/questions.svg`,
      resourceId: QUESTIONNAIRE,
    },
    REWARD_DESCRIPTION: { resourceId: ABOUT_CAMPAIGNS },
  };
  // Answer ids carry the number of their question: question 1 has 10, 11, 12, question 2 has 20,
  // 21, 22. They stay distinct across questions as long as none has more than ten answers.
  const questionList = questions.map(({ question, answers }, index) => ({
    id: index + 1,
    question,
    answerList: answers.map((answer, place) => ({ id: 10 * (index + 1) + place, answer })),
  }));
  // The keys of this object are also the fields that a submission has to send back.
  const survey = { id: QUESTIONNAIRE, description, endTime: null };
  const reasons = REASONS.map((optionsTitle, index) => ({ id: index + 1, optionsTitle }));

  return new Hono<Api>()
    .post('/resource-niche', async (c) => {
      const { resourceNicheCode } = await c.req.json();
      const person = c.get('person');
      // A guest has no person and gets the plain card, because spreading a falsy `thanks` adds
      // nothing.
      const isAnswered = resourceNicheCode === 'COMMUNITY' && person && community.answers.has(person);
      const thanks = isAnswered && { content: cardOfAnswered, placeholderStrList: [] };
      // `thanks` comes last so that it replaces the text and the placeholders but keeps the title
      // and picture. An unknown code gives an empty object.
      return answer(c, { ...cards[resourceNicheCode], ...thanks });
    })
    .post('/survey', async (c) => {
      const given = community.answers.get(signedIn(c));
      if ((await c.req.json()).id !== QUESTIONNAIRE) throw new Refusal(1001, 'There is no such questionnaire');
      const withAnswers = questionList.map((question) => ({ ...question, submitAnswer: given?.get(question.id) }));
      return answer(c, { ...survey, hasFinish: !!given, questionList: withAnswers });
    })
    .post('/survey/submit', async (c) => {
      const person = signedIn(c);
      const answers = await c.req.json<Survey>();
      // Only the presence of each field counts, so `endTime: null` passes.
      const isWhole = Object.keys(survey).every((name) => name in answers);
      const given = new Map(answers.questionList?.map(({ id, submitAnswer = [] }) => [id, submitAnswer]));
      // A question without prepared answers passes with whatever was given. For the others only
      // the first submitted id is compared: [11] fits question 1 but not question 2.
      const isAnswered = questionList.every(
        ({ id, answerList }) => !answerList.length || answerList.some((answer) => answer.id === given.get(id)?.[0]),
      );
      if (answers.id !== QUESTIONNAIRE || !isWhole || !isAnswered) throw new Refusal(1001, 'An answer is missing');
      // Nothing is awaited between this check and the `set` below, so two requests at once cannot
      // both earn the coins.
      if (community.answers.has(person)) throw new Refusal(1001, 'It was answered already');
      community.answers.set(person, given);
      person.book('coins', CoinSource.questionnaire, COINS_OF_QUESTIONNAIRE);
      return answer(c);
    })
    .get('/complaint', (c) => answer(c, { complaintCode: 'POST', complaintType: 1, complaintOptionVOLists: reasons }))
    .post('/complaint', async (c) => {
      const person = signedIn(c);
      const { sourceId, complainIdLists, extContent } = await c.req.json<Complaint>();
      const post = findPost(community, sourceId, person);
      // Only the first chosen reason is looked at and stored.
      const reason = reasons.find(({ id }) => id === complainIdLists[0]);
      if (!reason) throw new Refusal(1001, 'A reason is missing');
      community.complaints.push({ person, post, reason: reason.optionsTitle, description: extContent });
      return answer(c);
    });
}
