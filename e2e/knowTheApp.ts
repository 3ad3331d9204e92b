const everythingAccepted = { analytics_storage: true, ad_storage: true, ad_user_data: true, ad_personalization: true };

/** A phone whose owner knows the app: it has been welcomed and has chosen its cookies. */
export const knowTheApp = (origin: string) => ({
  cookies: [],
  origins: [
    {
      origin,
      localStorage: [
        { name: '@onboardingSplashScreen:key', value: 'true' },
        { name: 'CONSENT_SETTINGS_KEY', value: JSON.stringify(everythingAccepted) },
      ],
    },
  ],
});
