import { Hono } from 'hono';
import type { AffiliateGroup } from '@/prizes/records';
import { answerPage } from '../answer';
import type { Api } from '../session';
import type { Category } from '../world/market';
import type { World } from '../world/World';

/** How many of the further groups are closed, from the first on: a whole page. */
const CLOSED = 20;

/** The WhatsApp groups of creators: one for each category is recommended, and there are further ones for its parts. */
export function whatsAppGroups({ categories, country, hosts }: World) {
  const makeGroup = ({ id, name }: Category): AffiliateGroup => ({
    name: `Vantaro · ${name}`,
    img: id % 3 ? `${hosts.files}/people/${String(1 + (id % 30)).padStart(2, '0')}.svg` : '',
    link: `https://chat.whatsapp.com/${country}${(id * 7919).toString(36)}?mode=invite`,
    status: 1,
  });
  const recommended = categories.filter(({ parentId }) => !parentId).map(makeGroup);
  const further = categories.filter(({ parentId }) => parentId).map(makeGroup);
  for (const group of further.slice(0, CLOSED)) group.status = 0;

  return new Hono<Api>().get('/group_list', (c) =>
    answerPage(c, c.req.query('isRecommend') === '1' ? recommended : further),
  );
}
