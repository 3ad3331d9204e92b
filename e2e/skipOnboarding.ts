import type { BrowserContext } from '@playwright/test';

const everythingAccepted = { analytics_storage: true, ad_storage: true, ad_user_data: true, ad_personalization: true };

/** Data that the app has stored after its first use. */
export const storedAfterOnboarding = {
  '@onboardingSplashScreen:key': 'true',
  CONSENT_SETTINGS_KEY: JSON.stringify(everythingAccepted),
};

/** Prepares the phone of somebody who knows the app: onboarding and cookies are done. */
export const skipOnboarding = (phone: BrowserContext) =>
  phone.addInitScript((stored) => {
    const isPage = window === window.top && location.protocol === 'http:';
    // Only before the app's first run, which then stores its own data.
    if (isPage && !localStorage.getItem('host.installationId')) Object.assign(localStorage, stored);
  }, storedAfterOnboarding);
