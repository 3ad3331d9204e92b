export const TabNavigatorRoute = {
  HOME_SCREEN_STACK: 'HomeScreenStack',
  SEARCH_AND_BUY_STACK: 'SearchAndBuyStack',
} as const;

export type TabNavigatorRoute = (typeof TabNavigatorRoute)[keyof typeof TabNavigatorRoute];
