import type { BrowserContext } from '@playwright/test';

const everythingAccepted = { analytics_storage: true, ad_storage: true, ad_user_data: true, ad_personalization: true };

/** What the app has stored by then. */
export const storedByKnownApp = {
  '@onboardingSplashScreen:key': 'true',
  CONSENT_SETTINGS_KEY: JSON.stringify(everythingAccepted),
};

/** Makes it the phone of somebody who knows the app: who has been welcomed and has chosen cookies. */
export const knowTheApp = (phone: BrowserContext) =>
  phone.addInitScript((stored) => {
    const isPage = window === window.top && location.protocol === 'http:';
    // Once the app has run, what it remembers is its own affair.
    if (isPage && !localStorage.getItem('host.installationId')) Object.assign(localStorage, stored);
  }, storedByKnownApp);
