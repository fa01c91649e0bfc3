/*
 * Takes applications for product samples, either free or paid with points, and follows them until
 * they are received. Both ways of ordering run through `find`, which settles whether the variant
 * can be had, then through their own conditions, and end in `apply`, which records the sample with
 * the person. Listing and confirming work on those records. The account check stands apart: it
 * compares a creator's figures with the product's conditions and records nothing.
 */
import { type Context, Hono } from 'hono';
import type { CreatorStatus, GoodsInfo, GoodsSku, ReceiveApply, SampleOrder } from '@/products/records';
import { answer, answerPage, Refusal } from '../answer';
import { type Api, signedIn } from '../session';
import { detailsOf, entryOfSku, variantOf } from '../world/details';
import { PointSource } from '../world/Entry';
import type { Person } from '../world/Person';
import { formatTime } from '../world/time';
import type { World } from '../world/World';

/** What each number of `status` asks for. */
const STATUSES: ((apply: ReceiveApply) => unknown)[] = [
  () => true,
  ({ checkStatus }) => checkStatus === 2,
  ({ checkStatus, sendStatus }) => checkStatus < 2 && !sendStatus,
  ({ sendStatus, receiveStatus }) => sendStatus && !receiveStatus,
  ({ receiveStatus }) => receiveStatus,
];

/** Samples: who may have one for free, the orders, and how far they have come. */
export function samples(world: World) {
  /** Whose account TikTok was asked about. The first answer is always undecided. */
  const askedAbout = new Set<Person>();
  // Counted up before use and shared by free and paid samples; the first application gets 70001.
  let lastApplication = 70_000;

  function creatorStatus(person: Person): CreatorStatus {
    if (!person.profile.tiktok) throw new Refusal(613, 'No TikTok name');
    // The first request is only noted and answered with `updateStatus` 0; from the second on the
    // figures come with `updateStatus` 1. A caller therefore has to ask again.
    if (!askedAbout.has(person)) {
      askedAbout.add(person);
      return { creatorStatus: false, updateStatus: 0 };
    }
    person.profile.tiktokUpdateTime = formatTime(Date.now());
    const { tiktokUser } = person;
    return { creatorStatus: tiktokUser.creatorStatus, updateStatus: 1, tiktokUser };
  }

  /** What is ordered, if it can be had. */
  function find({ goodsSkuId }: SampleOrder, codes: { gone: number; soldOut: number }) {
    // The same failures have different codes on each route, which is why the caller brings them.
    // An unknown variant counts as gone, just like a product of status 2.
    const entry = entryOfSku(world, goodsSkuId);
    const goods = entry && detailsOf(world, entry);
    const sku = goods?.skuList?.find(({ id }) => id === goodsSkuId);
    if (!goods || !sku || goods.status === 2) throw new Refusal(codes.gone);
    // A stock of 0 and one that is not set are both sold out.
    if (!sku.sampleStock) throw new Refusal(codes.soldOut);
    return { goods, sku };
  }

  function apply(person: Person, order: SampleOrder, goods: GoodsInfo, sku: GoodsSku, type: 0 | 1) {
    const id = ++lastApplication;
    // What remains of the order is the receiver. It is spread first, so the fields written after
    // it win over any of the same name.
    const { goodsSkuId, ...receiver } = order;
    person.samples.unshift({
      ...receiver,
      id,
      goodsId: goods.id,
      applyId: `VS${id}${goodsSkuId}`,
      productImage: goods.productImage,
      productName: goods.productName,
      sku: variantOf(sku),
      price: sku.price ?? 0,
      type,
      checkStatus: 0,
      createTime: formatTime(Date.now()),
    });
  }

  return new Hono<Api>()
    .get('/tiktok/creator_status', (c) => answer(c, creatorStatus(signedIn(c))))
    .post('/receive/free_receive_check', async (c) => answer(c, { tiktokUser: await checkedUser(world, c) }))
    .post('/receive/free_receive', async (c) => {
      const person = signedIn(c);
      const order = await c.req.json<SampleOrder>();
      const { goods, sku } = find(order, { gone: 823, soldOut: 824 });
      // One free sample per product, whichever variant it was. Samples paid with points have type
      // 1 and do not stand in the way.
      if (person.samples.some(({ goodsId, type }) => goodsId === goods.id && type === 0)) throw new Refusal(825);
      apply(person, order, goods, sku, 0);
      return answer(c);
    })
    .post('/receive/score_receive', async (c) => {
      const person = signedIn(c);
      const order = await c.req.json<SampleOrder>();
      const { goods, sku } = find(order, { gone: 801, soldOut: 802 });
      // Prices are counted in hundredths outside Indonesia, points never are.
      const points = Math.ceil(Number(sku.price) / (world.country === 'ID' ? 1 : 100));
      // The points were rounded up: outside Indonesia a price of 12,345 costs 124 points. A
      // balance of exactly that many suffices.
      if (person.ledger.balance('points') < points) throw new Refusal(803);
      if (person.profile.grade < (goods.minGrade ?? 0)) throw new Refusal(804);
      // Points are booked after the last check, so a refused order costs nothing.
      person.book('points', PointSource.sample, -points, { goods });
      sku.sampleStock = Number(sku.sampleStock) - 1;
      apply(person, order, goods, sku, 1);
      return answer(c);
    })
    .get('/receive/list', (c) => {
      // Without a `status` all samples are listed; a number beyond `STATUSES` lists none.
      const status = Number(c.req.query('status') ?? 0);
      return answerPage(c, signedIn(c).samples.filter(STATUSES[status] ?? (() => false)));
    })
    .post('/receive/confirm', async (c) => {
      const { receiveApplyId } = await c.req.json();
      const sample = signedIn(c).samples.find(({ id }) => id === receiveApplyId);
      // Only a sample that was sent can be confirmed; an unknown id gets the same refusal.
      if (!sample?.sendStatus) throw new Refusal(1001, 'Nothing has arrived yet');
      sample.receiveStatus = true;
      return answer(c);
    });
}

/** The creator's figures, if they suffice for a free sample. A refusal brings them too. */
async function checkedUser(world: World, c: Context<Api>) {
  const person = signedIn(c);
  const { tiktokUser } = person;
  const { goodsId } = await c.req.json();
  const entry = world.market[goodsId - 1];
  const goods = entry && detailsOf(world, entry);
  if (!goods || goods.status === 2) throw new Refusal(812);
  if (!goods.sampleStockStatus) throw new Refusal(813);

  // The position is the condition's `type`: 1 is followers, 2 the creator status as 0 or 1, and so
  // on. The leading 0 fills the place that no figure has.
  const figures = [
    0,
    tiktokUser.followers,
    Number(tiktokUser.creatorStatus),
    tiktokUser.avgSalesVideoViews,
    tiktokUser.salesVideos,
  ];
  const conditions = goods.receiveConditionList ?? [];
  // Grade and conditions must all hold. A condition without a value asks for at least 1, which for
  // type 2 means true. A type outside the list yields NaN and is never met.
  const isEligible =
    person.profile.grade >= (goods.minGrade ?? 0) &&
    conditions.every(({ type, valueInt = 1 }) => Number(figures[type]) >= valueInt);
  if (!isEligible) throw new Refusal(815, '', { tiktokUser });
  return tiktokUser;
}
