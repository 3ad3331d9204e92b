export const OnboardingStackRoute = {
  WELCOME: 'WelcomeScreen',
  REQUEST_LOCATION_PERMISSION: 'RequestLocationPermissionScreen',
  ENABLE_NOTIFICATION: 'EnableNotificationScreen',
  COOKIE_CONSENT: 'CookieConsentScreen',
  HAVE_A_GOOD_TRIP: 'HaveAGoodTripScreen',
} as const;

export type OnboardingStackRoute = (typeof OnboardingStackRoute)[keyof typeof OnboardingStackRoute];
