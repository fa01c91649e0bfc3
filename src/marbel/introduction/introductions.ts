/*
 * Holds the content of the two introductions as plain data, which the introduction page picks from
 * and lays out. Words are translation keys and amounts are names of country settings, so neither
 * is written here; the percentages are literal text. The order of the lists is the order on the
 * screen.
 */
import type { ImageProps } from 'react-native';
import type { ExampleAmount } from '@/app/country/CountrySetting';
import type { TextKey } from '@/i18n/Translations';

/**
 * Whatever an `Image` takes as its source, which includes the result of `require` for a picture.
 */
type Picture = ImageProps['source'];

/** A role in the chain that shares what a sale brings, and what it gets. */
export type ChainRole = { icon: Picture; name: TextKey; texts: TextKey[] };

/** What a role earns by the sales of the example, and the setting that says it for each country. */
export type ExampleShare = { role: TextKey; percentage: string; income: ExampleAmount };

type Introduction = {
  title: TextKey;
  emblem: Picture;
  /**
   * Left out when there is nothing to welcome with; the page then draws no bubble.
   */
  welcome?: TextKey;
  benefits: { title: TextKey; list: { icon: Picture; title: TextKey; text: TextKey }[] };
  question: TextKey;
  /**
   * From the top down. Each name may occur only once, as it is the key of its row.
   */
  chain: ChainRole[];
  /** Goes on after "xx%". */
  explanation: TextKey;
  /** What is sold in it stands in the setting of `sales`. */
  example: { lines: TextKey[]; sales: ExampleAmount; shares: ExampleShare[] };
};

/**
 * Stands at the end of both chains as one shared object, so a change here shows in both
 * introductions.
 */
const wenlo: ChainRole = {
  icon: require('@/res/marbel/role_wenlo.png'),
  name: 'marbel.rule.rule2Title3',
  texts: ['marbel.rule.rule2Title3Desc1', 'marbel.rule.rule2Title3Desc2'],
};

/**
 * In the example the seller has to stay last, because the income table highlights every row before
 * the last: 3.5% and 1.5% are golden, 12% is plain. A percentage and its income are kept apart,
 * one here and one in the settings, so changing one means checking the other.
 */
export const marbel: Introduction = {
  title: 'marbel.rule.navTitle',
  emblem: require('@/res/my/black/intro_marbel.png'),
  welcome: 'marbel.rule.title',
  benefits: {
    title: 'marbel.rule.rule1',
    list: [
      {
        icon: require('@/res/marbel/benefit_commission.png'),
        title: 'marbel.rule.rule1Title1',
        text: 'marbel.rule.rule1Desc1',
      },
      {
        icon: require('@/res/marbel/benefit_allocation.png'),
        title: 'marbel.rule.rule1Title2',
        text: 'marbel.rule.rule1Desc2',
      },
    ],
  },
  question: 'marbel.rule.whatIs',
  chain: [
    {
      icon: require('@/res/marbel/role_marbel.png'),
      name: 'marbel.rule.rule2Title1',
      texts: ['marbel.rule.rule2Title1Desc1', 'marbel.rule.rule2Title1Desc2'],
    },
    {
      icon: require('@/res/marbel/role_tollan_pro.png'),
      name: 'marbel.rule.rule2Title2',
      texts: ['marbel.rule.rule2Title1Desc1', 'marbel.rule.rule2Title2Desc2'],
    },
    wenlo,
  ],
  explanation: 'marbel.rule.info',
  example: {
    lines: ['marbel.rule.rule3Title1', 'marbel.rule.rule3Title2', 'marbel.rule.rule3Title3', 'marbel.rule.rule3Title4'],
    sales: 'marbelRuleFirstNum',
    shares: [
      { role: 'marbel.Marbel', percentage: '3.5%', income: 'marbelIntroMarbel' },
      { role: 'marbel.tollanPro', percentage: '1.5%', income: 'marbelIntroTollanPro' },
      { role: 'marbel.student', percentage: '12%', income: 'marbelIntroWenlo' },
    ],
  },
};

/**
 * Has no welcome and a chain of two roles. Its example has a single line, which the page shows
 * without a dot; a second line would bring dots to both.
 */
export const tollanPro: Introduction = {
  title: 'marbel.rule.TollanProTitle',
  emblem: require('@/res/my/black/intro_tollan_pro.png'),
  benefits: {
    title: 'marbel.tollanRule.rule1',
    list: [
      {
        icon: require('@/res/marbel/benefit_commission.png'),
        title: 'marbel.tollanRule.rule1Title1',
        text: 'marbel.tollanRule.rule1Desc1',
      },
    ],
  },
  question: 'marbel.tollanRule.whatIs',
  chain: [
    {
      icon: require('@/res/marbel/role_tollan_pro_red.png'),
      name: 'marbel.rule.rule2Title2',
      texts: ['marbel.tollanRule.rule2Title2Desc1'],
    },
    wenlo,
  ],
  explanation: 'marbel.tollanRule.info',
  example: {
    lines: ['marbel.tollanRule.rule3Title1'],
    sales: 'tollanProRuleNum',
    shares: [
      { role: 'marbel.tollanPro', percentage: '2%', income: 'tollanProIntro' },
      { role: 'marbel.student', percentage: '12%', income: 'tollanProIntroWenlo' },
    ],
  },
};
