export const LoyaltyProgramStackRoute = {
  LOYALTY_PROGRAM_LANDING: 'LoyaltyProgramLanding',
  LOCAL_MEDIA_CONTENT: 'LocalMediaContent',
  PODCAST_SCREEN: 'PodcastScreen',
  NEWSPAPERS_AND_MAGAZINES_SCREEN: 'NewspapersAndMagazinesScreen',
  AUDIOBOOK_SCREEN: 'AudiobookScreen',
  TRAVEL_TIPS_SCREEN: 'TravelTipScreen',
  TRAVEL_TIPS_DETAILS: 'TravelTipDetails',
  TRAVEL_TIP_SEARCH_SCREEN: 'TravelTipSearchScreen',
  TRAVEL_TIPS_ALL_CATEGORIES_SCREEN: 'TravelTipAllCategories',
  COUPONS: 'Coupons',
  ENVIRONMENT_SCREEN: 'EnvironmentScreen',
  CO2E_DETAILS_SCREEN: 'CO2eDetailsScreen',
  LOYALTY_ONBOARDING_CONSENT_PAGE: 'ConsentPage',
} as const;

export type LoyaltyProgramStackRoute = (typeof LoyaltyProgramStackRoute)[keyof typeof LoyaltyProgramStackRoute];
