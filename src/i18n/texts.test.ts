import { enTranslations } from './en/enTranslations';
import { idTranslations } from './id/idTranslations';
import type { TextKey } from './Translations';
import { thTranslations } from './th/thTranslations';
import { zhTranslations } from './zh/zhTranslations';

/** Every text by its dotted key; those of a list by their place in it. */
function textsIn(table: object, path = ''): Record<string, string> {
  const texts = Object.entries(table).map(([name, value]) =>
    typeof value === 'string' ? { [path + name]: value } : textsIn(value, `${path}${name}.`),
  );
  return Object.assign({}, ...texts);
}

const languages = {
  id: textsIn(idTranslations),
  th: textsIn(thTranslations),
  en: textsIn(enTranslations),
  zh: textsIn(zhTranslations),
};

const placeholders = (text = '') => (text.match(/%?\{\w+\}/g) ?? []).sort().join();

test.each(['th', 'en', 'zh'] as const)('"%s" has the keys and the placeholders of "id"', (language) => {
  const texts = languages[language];
  expect(Object.keys(texts).sort()).toEqual(Object.keys(languages.id).sort());
  const others = Object.entries(languages.id).filter(([key, text]) => placeholders(text) !== placeholders(texts[key]));
  expect(others.map(([key]) => key)).toEqual([]);
});

/** Pages know these texts apart by what they say. */
const toldApart: TextKey[][] = [
  ['all', 'income.affiliateOrder', 'income.endorsement', 'income.rewardCampaign'],
  ['all', 'income.komisiTeam', 'income.personalKomisi'],
  ['active.orderStatus.myOrder', 'income.teamOrder'],
  [
    'team.itemSold',
    'income.order',
    'team.incomeEst',
    'team.successIncome',
    'income.productSold',
    'income.averagePriceTwo',
    'income.salesMember',
    'income.tollanIsSales',
    'income.wenloIsSales',
    'income.activeMember',
    'income.memberInactive',
    'income.memberStagnan',
    'income.estKomisi',
    'income.succeedKomisi',
  ],
  [
    'income.estKomisi',
    'income.succeedKomisi',
    'income.averagePrice',
    'team.incomeEst',
    'income.salesMember',
    'income.activeMember',
    'income.tollanIsSales',
    'income.wenloIsSales',
    'team.itemSold',
    'income.order',
    'income.productSold',
  ],
  ['team.today', 'team.sevenDay', 'team.lastTwentyEight', 'all'],
  ['team.Tollan', 'team.Wenlo', 'all'],
  ['active.smartPallet.mustIn', 'active.smartPallet.navTitle'],
  [
    'myIncome.settlementOrder',
    'myIncome.teamOrderBonus',
    'myIncome.inviteBonus',
    'myIncome.taskBonus',
    'myIncome.teamTaskBonus',
    'myIncome.wenloOrderBonus',
    'myIncome.wenloTaskBonus',
  ],
  ['my.filipina', 'my.indonesia', 'my.malaysia', 'my.thailand', 'my.vietnam'],
  ['all', 'my.processed', 'my.sent', 'completed', 'fail'],
  ['all', 'my.notFinished', 'completed', 'my.danaBack'],
];

test.each(Object.entries(languages))('in "%s" no two texts that are told apart say the same', (_, texts) => {
  for (const keys of toldApart) {
    const said = keys.map((key) => texts[key]);
    expect(said).toEqual([...new Set(said)]);
  }
});
