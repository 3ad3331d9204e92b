/** Where the feedback was started. The backend has a form for each. */
export const FeedbackOriginId = {
  LOYALTY: 'loyalty',
  RECEIPT: 'receipt',
  MENU: 'menu',
  MULTIMODAL_RECEIPT: 'multimodal-receipt',
  HOMESCREEN: 'home-screen',
  FAVORITE_SEARCHES: 'favorite-searches',
  DEFAULT: 'default',
} as const;

export type FeedbackOriginId = (typeof FeedbackOriginId)[keyof typeof FeedbackOriginId];
