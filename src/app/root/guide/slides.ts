/** What the application offers, for those who see it for the first time. */
export const slides = [
  {
    image: require('@/res/home/guide_1.png'),
    title: 'home.guide.selectProduct',
    text: 'home.guide.qualityProduct',
  },
  {
    image: require('@/res/home/guide_2.png'),
    title: 'home.guide.createContent',
    text: 'home.guide.smartSystem',
  },
  {
    image: require('@/res/home/guide_3.png'),
    title: 'home.guide.cashback',
    text: 'home.guide.higherIncome',
  },
  {
    image: require('@/res/home/guide_4.png'),
    title: 'home.guide.freeTraining',
    text: 'home.guide.freeEducation',
  },
] as const;
