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

const sdk = nativeSdk('TavoAnalytics', createStandIn, absent);

/** Whether statistics may be sent. Without an answer they are; the shell asks for one before the first screen. */
let isAllowed: Promise<boolean> | undefined;

/** The newest of each, until it may be sent. */
const waitingProperties = new Map<string, string | null>();

async function sendProperties(): Promise<void> {
  const properties = [...waitingProperties];
  waitingProperties.clear();
  await Promise.all(properties.map(([name, value]) => sdk.setUserProperty(name, value)));
}

const sendIfAllowed = async (send: () => Promise<void>): Promise<void> => {
  if (!isAllowed || (await isAllowed)) await send();
};

/** Nothing leaves the app before the answer, and nothing but the traveller's properties is kept for a later yes. */
export function allowStatistics(answer: Promise<boolean>): void {
  isAllowed = answer.catch(() => false);
  sendIfAllowed(sendProperties).catch(() => {});
}

export const analytics: Analytics = {
  logEvent: (name, parameters) => sendIfAllowed(() => sdk.logEvent(name, parameters)),
  logScreenView: (view) => sendIfAllowed(() => sdk.logScreenView(view)),
  setUserProperty: (name, value) => {
    waitingProperties.set(name, value);
    return sendIfAllowed(sendProperties);
  },
};
