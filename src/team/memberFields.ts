/** What a member's record says that somebody brings the user, as servers name it. */
export const memberFields = {
  /** The member. */
  own: {
    affiliateEstimated: 'teamSalesCoinEstToUpper',
    affiliateCompleted: 'teamSalesCoinActualToUpper',
    campaignEstimated: 'teamTaskCoinEstToUpper',
    campaignCompleted: 'teamTaskCoinActualToUpper',
    sales: 'gmvEstToUpper',
    pieces: 'salesQuantityToUpper',
    products: 'productQuantityToUpper',
  },
  /** All of the member's own members together. */
  lower: {
    affiliateEstimated: 'salesCoinEstLowerToUpperUpper',
    affiliateCompleted: 'salesCoinActualLowerToUpperUpper',
    campaignEstimated: 'taskCoinEstLowerToUpperUpper',
    campaignCompleted: 'taskCoinActualLowerToUpperUpper',
    sales: 'gmvEstLowerToUpperUpper',
    pieces: 'salesQuantityLowerToUpperUpper',
    products: 'productQuantityLowerToUpperUpper',
  },
  /** A member of one of the user's members. */
  membersMember: {
    affiliateEstimated: 'partnerSalesCoinEstToUpperUpper',
    affiliateCompleted: 'partnerSalesCoinActualToUpperUpper',
    campaignEstimated: 'partnerTaskCoinEstToUpperUpper',
    campaignCompleted: 'partnerTaskCoinActualToUpperUpper',
  },
} as const;
