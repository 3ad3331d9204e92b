import { nativeSdk } from './nativeSdk';
import type { Marketing } from './types';

const ignore = () => {};

const absent: Marketing = {
  initialize: ignore,
  initializeInbox: ignore,
  enableAdIdTracking: ignore,
  setAppStatus: ignore,
  setUserAttribute: ignore,
  setUniqueId: ignore,
  trackEvent: ignore,
  registerForPush: ignore,
  startGeofenceMonitoring: ignore,
  fetchAllMessages: async () => ({ messages: [] }),
  logout: ignore,
};

/** All calls to the stand-in, newest last. */
export const recordedMarketing: { call: keyof Marketing; name?: string; value?: unknown }[] = [];

const DAY = 24 * 60 * 60 * 1000;

/** Example campaigns by language. */
const CAMPAIGNS = {
  no: [
    { title: 'Lytt mens du reiser', message: 'Det er kommet nye lydbøker i Canopy.' },
    { title: 'Til fjells i vinter?', message: 'Bestill tidlig, så får du de beste prisene.' },
  ],
  sv: [
    { title: 'Lyssna medan du reser', message: 'Det finns nya ljudböcker i Canopy.' },
    { title: 'Till fjällen i vinter?', message: 'Boka tidigt, så får du de bästa priserna.' },
  ],
  en: [
    { title: 'Listen while you travel', message: 'There are new audiobooks in Canopy.' },
    { title: 'To the mountains this winter?', message: 'Book early for the best prices.' },
  ],
};

function createStandIn(): Marketing {
  const start = Date.now();
  let language: keyof typeof CAMPAIGNS = 'no';
  const record =
    (call: keyof Marketing) =>
    (name?: string, value?: unknown): void =>
      void recordedMarketing.push({ call, ...(name !== undefined && { name }), ...(value !== undefined && { value }) });
  return {
    initialize: record('initialize'),
    initializeInbox: record('initializeInbox'),
    enableAdIdTracking: record('enableAdIdTracking'),
    setAppStatus: record('setAppStatus'),
    setUserAttribute(name, value) {
      record('setUserAttribute')(name, value);
      if (name === 'App Language' && Object.hasOwn(CAMPAIGNS, value)) language = value as keyof typeof CAMPAIGNS;
    },
    setUniqueId: record('setUniqueId'),
    trackEvent: record('trackEvent'),
    registerForPush: record('registerForPush'),
    startGeofenceMonitoring: record('startGeofenceMonitoring'),
    async fetchAllMessages() {
      record('fetchAllMessages')();
      const messages = CAMPAIGNS[language].map((text, index) => ({
        campaignId: `campaign-${index}`,
        receivedTime: new Date(start - index * DAY - DAY / 12).toISOString(),
        text,
      }));
      return { messages };
    },
    logout: record('logout'),
  };
}

export const marketing = nativeSdk('TavoMarketing', createStandIn, absent);
