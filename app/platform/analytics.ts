import { nativeSdk } from './nativeSdk';
import type { Analytics } from './types';

const absent: Analytics = { logEvent: async () => {}, logScreenView: async () => {}, setUserProperty: async () => {} };

/** What the stand-in was told, newest last. */
export const recordedAnalytics: { call: keyof Analytics; name: string; value?: unknown }[] = [];

function createStandIn(): Analytics {
  return {
    logEvent: async (name, value) => void recordedAnalytics.push({ call: 'logEvent', name, value }),
    logScreenView: async (view) =>
      void recordedAnalytics.push({ call: 'logScreenView', name: view.screen_name, value: view }),
    setUserProperty: async (name, value) => void recordedAnalytics.push({ call: 'setUserProperty', name, value }),
  };
}

export const analytics = nativeSdk('TavoAnalytics', createStandIn, absent);
