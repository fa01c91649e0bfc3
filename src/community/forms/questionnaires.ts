import { CommunityApi } from '../CommunityApi';
import type { Survey } from '../records';

/** The answers that were sent last. */
let sending: Promise<unknown> = Promise.resolve();

/** Sends answers, which are worth coins. */
export function sendAnswers(survey: Survey) {
  const request = CommunityApi.submitSurvey(survey);
  sending = request.catch(() => {});
  return request;
}

/** Whoever has left while their answers were on the way sees what became of them, and doesn't send others. */
export async function loadQuestionnaire(id: number) {
  await sending;
  return CommunityApi.getSurvey(id);
}
