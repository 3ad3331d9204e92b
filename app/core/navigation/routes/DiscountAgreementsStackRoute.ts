export const DiscountAgreementsStackRoute = {
  DISCOUNT_AGREEMENTS_OVERVIEW_SCREEN: 'MyDiscountsPage',
  VOVAV_REIS_OVERVIEW: 'ReisOverview',
  SKYSS_DISCOUNT_OVERVIEW: 'SkyssDiscountOverview',
} as const;

export type DiscountAgreementsStackRoute =
  (typeof DiscountAgreementsStackRoute)[keyof typeof DiscountAgreementsStackRoute];
