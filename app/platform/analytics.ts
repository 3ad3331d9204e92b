import { isRefused } from './consentsStandIn';
import { nativeSdk } from './nativeSdk';
import type { Analytics } from './types';

const absent: Analytics = { logEvent: async () => {}, logScreenView: async () => {}, setUserProperty: async () => {} };

/** What the stand-in was told, newest last. */
export const recordedAnalytics: { call: keyof Analytics; name: string; value?: unknown }[] = [];

/** Like the host's module it drops what the traveller has refused. */
const record = async (entry: (typeof recordedAnalytics)[number]): Promise<void> => {
  if (!isRefused('analytics_storage')) recordedAnalytics.push(entry);
};

function createStandIn(): Analytics {
  return {
    logEvent: (name, value) => record({ call: 'logEvent', name, value }),
    logScreenView: (view) => record({ call: 'logScreenView', name: view.screen_name, value: view }),
    setUserProperty: (name, value) => record({ call: 'setUserProperty', name, value }),
  };
}

export const analytics = nativeSdk('TavoAnalytics', createStandIn, absent);
