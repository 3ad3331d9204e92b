export const SearchAndBuyStackRoute = {
  SEARCH_AND_BUY_SCREEN: 'SearchAndBuyScreen',
  SEARCH_AND_BUY_SWEDEN_SCREEN: 'SearchAndBuySwedenScreen',
  DEPARTURES_SCREEN: 'DeparturesScreen',
} as const;

export type SearchAndBuyStackRoute = (typeof SearchAndBuyStackRoute)[keyof typeof SearchAndBuyStackRoute];
