/*
 * Lets a signed-in creator list, hand in, change and delete the works of their campaigns. The
 * routes reach works through the campaigns of the signed-in person, so an id that belongs to
 * somebody else is answered like one that does not exist. New works are measured against the terms
 * of their task before the campaign takes them in. After that, the status decides what may still
 * happen to a work.
 */
import { type Context, Hono } from 'hono';
import {
  type ChangedTaskWork,
  CheckStatus,
  LINKS,
  type NewTaskWork,
  type Task,
  type TaskCondition,
  type TaskWork,
  type WorkSaveResult,
} from '@/campaigns/records';
import { answer, Refusal } from '../answer';
import { type Api, signedIn } from '../session';

/** The videos and links that creators hand in for their campaigns. */
export function taskWorks() {
  return new Hono<Api>()
    .get('/list', (c) => answer(c, { list: findCampaign(c, Number(c.req.query('taskId')))?.works ?? [] }))
    .post('/save', async (c) => {
      const { taskId, taskWorkList } = await c.req.json<{ taskId: number; taskWorkList: NewTaskWork[] }>();
      const campaign = findCampaign(c, taskId);
      if (!campaign) throw new Refusal(500, 'You take no part in this campaign');
      if (campaign.info.qualityCheckStatus !== CheckStatus.running) throw new Refusal(500, 'It takes no more videos');
      const errors = taskWorkList
        .map((work) => ({ work, conditionList: unmetTerms(campaign.task, work) }))
        .filter(({ conditionList }) => conditionList.length);
      // Works are compared by identity, so two entries with equal content are judged apart. Those
      // that pass are handed in even when others fail: of three works with one failing, two are
      // kept, and refusal 673 carries both lists.
      const good = taskWorkList.filter((work) => !errors.some((error) => error.work === work));
      const result: WorkSaveResult = { taskWorkList: campaign.handIn(good), taskWorkErrorList: errors };
      if (errors.length) throw new Refusal(673, '', result);
      return answer(c, result);
    })
    .post('/update', async (c) => {
      const { taskWorkList } = await c.req.json<{ taskWorkList: ChangedTaskWork[] }>();
      for (const { taskWorkId, ...changes } of taskWorkList) {
        // These values are assigned last, so they win over a status or remark in the request, and
        // the undefined ones wipe the earlier remarks.
        const again = { status: CheckStatus.running, failureRemark: undefined, modifyRemark: undefined };
        Object.assign(findWork(c, taskWorkId), changes, again);
      }
      return answer(c);
    })
    .post('/delete', async (c) => {
      // Every id is looked up and every status checked before anything is removed, so one unknown
      // or decided work leaves them all in place.
      const works = (await c.req.json<number[]>()).map((id) => findWork(c, id));
      if (works.some(({ status }) => status !== CheckStatus.running)) throw new Refusal(500, 'It is reviewed already');
      for (const campaign of signedIn(c).campaigns)
        campaign.works = campaign.works.filter((work) => !works.includes(work));
      return answer(c);
    })
    .post('/update_code', async (c) => {
      const { taskWorkId, code } = await c.req.json();
      findWork(c, taskWorkId).code = code;
      return answer(c);
    });
}

const findCampaign = (c: Context<Api>, taskId: number) => signedIn(c).campaigns.find(({ task }) => task.id === taskId);

function findWork(c: Context<Api>, id: number): TaskWork {
  const work = signedIn(c)
    .campaigns.flatMap(({ works }) => works)
    .find((work) => work.id === id);
  if (!work) throw new Refusal(500, 'There is no such video');
  return work;
}

/** The words and the length that a TikTok video lacks. Nobody can tell that of a link. */
function unmetTerms({ type, workConditionList }: Task, { description = '', length = 0 }: NewTaskWork) {
  // The words may stand in any order and inside longer words, but their case must match. A missing
  // length counts as 0 and fails any positive minimum.
  const isMet: Record<number, (term: TaskCondition) => boolean> = {
    201: ({ valueStr = '' }) => valueStr.split(' ').every((word) => description.includes(word)),
    202: ({ valueInt = 0 }) => length >= valueInt,
  };
  // Comparing with false matters: a term whose type has no check here gives undefined and counts
  // as met.
  return type === LINKS ? [] : workConditionList.filter((term) => isMet[term.type]?.(term) === false);
}
