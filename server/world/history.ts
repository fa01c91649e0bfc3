import type { Task } from '@/campaigns/records';
import { CoinSource } from '@/follows/records';
import { IncomeRecordType as Income } from '@/wallet/records';
import type { ListedBank } from './banks';
import { hasEnded } from './campaigns';
import { PointSource } from './Entry';
import { follow } from './followed';
import { FRIEND_BONUS } from './followInvitation';
import type { MarketEntry } from './market';
import { sampleMonitors } from './monitors';
import { Participation } from './Participation';
import type { Person } from './Person';
import { randomFrom, shuffle } from './random';
import { worksFor } from './tiktokVideos';
import { DAY, HOUR, midnight } from './time';
import type { World } from './World';

/** How many days after an order its buyer can no longer return it. */
const DAYS_TO_RETURN = 10;

/** What differs by country: amounts, as the server counts them, and texts. */
const GIFTS = {
  ID: { points: 50_000, bonus: 25_000, topUp: 10_000, prize: 100_000, forWhat: 'Hadiah Penjualan' },
  TH: { points: 500, bonus: 10_000, topUp: 5_000, prize: 30_000, forWhat: 'รางวัลยอดขาย' },
};
const WITHDRAWALS = {
  ID: { amount: 150_000, wrongName: 'Nama pemilik rekening tidak cocok', closed: 'Rekening tujuan sudah ditutup' },
  TH: { amount: 30_000, wrongName: 'ชื่อเจ้าของบัญชีไม่ตรงกัน', closed: 'บัญชีปลายทางปิดแล้ว' },
};

const UNLIKE_SCRIPT = { ID: 'Video tidak sesuai dengan naskah', TH: 'วิดีโอไม่ตรงกับสคริปต์' };

/** What the creators have earned and spent before the world begins. */
export function makeHistory({ campaigns, market, people }: World) {
  const offers = shuffle(market, 3);
  for (const [index, person] of people.entries()) {
    if (person.role !== 'newcomer') {
      joinCampaigns(person, campaigns.slice(3, 6));
      follow(person, [3, 4]);
      person.monitors = sampleMonitors(person);
    }
    if (person.role === 'dervan') joinAll(person, campaigns);

    const ofTheirKind = offers.filter(({ typeIds }) => typeIds.includes(person.categoryId));
    const start = (index * 7) % (ofTheirKind.length - 60);
    sellOften(person, ofTheirKind.slice(start, start + 60), index);
    receiveGifts(person);
    if (person.team.members.length && person.role) withdrawOften(person);
  }
}

/** One campaign is in progress, one completed, and one failed. */
function joinCampaigns(person: Person, [current, completed, failed]: Task[]) {
  const courses = [
    { task: failed, daysAgo: 31, reviews: ['', UNLIKE_SCRIPT[person.world.country]] },
    { task: completed, daysAgo: 24, reviews: ['', '', '', ''] },
    { task: current, daysAgo: 4, reviews: [''] },
  ];
  for (const { task, daysAgo, reviews } of courses) {
    const start = Date.now() - (daysAgo + (person.id % 3)) * DAY;
    const campaign = new Participation(person, task as Task, start);
    person.campaigns.unshift(campaign);
    for (const [step, refusal] of reviews.entries()) {
      if (step === 1) campaign.handIn(worksFor(campaign));
      campaign.moveOn(refusal, start + (1 + 4 * step) * DAY);
    }
  }
}

/** Somebody takes part in every campaign that is open, and waits for the brands' first answers. */
function joinAll(person: Person, campaigns: Task[]) {
  const joined = person.campaigns.map(({ task }) => task);
  const open = campaigns.filter((task) => task.showStatus && !hasEnded(task) && !joined.includes(task));
  person.campaigns.push(...open.map((task) => new Participation(person, task)));
}

/** How many orders creators get: most of them few, some more, and one in twenty a great many. */
const ordersOf = (index: number) => (index % 21 === 8 ? 1000 : index % 5 === 2 ? 80 : 25);

/** More and more orders until the creator was last seen. Those who can be signed in as had one great day, too. */
function sellOften(person: Person, offers: MarketEntry[], seed: number) {
  const random = randomFrom(seed + 1);
  const length = person.role ? 150 : ordersOf(seed);
  const times = Array.from({ length }, () => person.lastLogin - random() ** 2 * 60 * DAY);
  const greatDay = person.role ? offers.slice(0, 50).map((_, index) => midnight(20) + (8 + index / 4) * HOUR) : [];

  for (const [index, time] of [...greatDay, ...times].entries()) {
    const order = person.sell(offers[index % offers.length] as MarketEntry, 1 + Math.floor(random() * 3), time);
    const finalTime = midnight(-DAYS_TO_RETURN, time);
    if (random() < 0.06) order.refund();
    else {
      if (order.quantity > 1 && random() < 0.15) order.returnQuantity = 1;
      if (finalTime <= Date.now()) person.settle(order, finalTime);
    }
  }
}

function receiveGifts(person: Person) {
  const { points, bonus, topUp, prize, forWhat } = GIFTS[person.world.country];
  person.book('coins', CoinSource.newUserGift, 100, { time: midnight(60) });
  person.book('points', PointSource.gift, points, { time: midnight(60), remark: 'Bonus' });

  // Friends bring a bonus once they have sold enough: some have, some still may, and for some it is too late.
  for (const [index, member] of person.team.members.entries()) {
    const settledTime = index % 3 === 0 ? midnight(15) : undefined;
    const details = { time: member.joinedAt, settledTime, isCancelled: index % 3 === 2 };
    person.book('money', Income.invitation, FRIEND_BONUS[person.world.country], details, member);
  }

  if (!person.role) return;
  person.book('money', Income.platformBonus, bonus, { time: midnight(22) + 9 * HOUR }, person.leader ?? person);
  person.book('money', Income.platformTopUp, topUp, { time: midnight(12) + 15 * HOUR });
  person.book('money', Income.prize, prize, { time: midnight(3) + 11 * HOUR, remark: forWhat });
}

/** One withdrawal was denied, one transferred, and one came back. */
function withdrawOften(person: Person) {
  const { amount, wrongName, closed } = WITHDRAWALS[person.world.country];
  const known = person.world.banks.filter(({ img }) => img);
  const bank = known[(2 * person.id) % known.length] as ListedBank;
  const accountNumber = '081255501234';
  person.account = {
    id: person.world.newId(),
    type: bank.type,
    accountHolderName: person.profile.name,
    accountNumber,
    bankName: bank.name,
  };

  const outcomes = [
    { daysAgo: 29, steps: [wrongName] },
    { daysAgo: 18, steps: ['', ''] },
    { daysAgo: 9, steps: ['', closed] },
  ];
  for (const { daysAgo, steps } of outcomes) {
    const withdrawal = person.withdraw(amount, accountNumber, midnight(daysAgo) + 10 * HOUR);
    for (const [index, refusal] of steps.entries())
      person.moveWithdrawal(withdrawal, refusal, midnight(daysAgo - 1 - index) + 14 * HOUR);
  }
}
