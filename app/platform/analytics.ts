import { isRefused } from './consentsStandIn';
import { nativeSdk } from './nativeSdk';
import type { Analytics } from './types';

const absent: Analytics = { logEvent: async () => {}, logScreenView: async () => {}, setUserProperty: async () => {} };

/** All calls to the stand-in, newest last. */
export const recordedAnalytics: { call: keyof Analytics; name: string; value?: unknown }[] = [];

/** Ignores what the traveller hasn't consented to, like the host's module. */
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

/** Whether statistics may be sent; undefined means yes. The shell sets this before the first screen. */
let isAllowed: Promise<boolean> | undefined;

/** The latest value of each property, until it may be sent. */
const waitingProperties = new Map<string, string | null>();

async function sendProperties(): Promise<void> {
  const properties = [...waitingProperties];
  waitingProperties.clear();
  await Promise.all(properties.map(([name, value]) => sdk.setUserProperty(name, value)));
}

const sendIfAllowed = async (send: () => Promise<void>): Promise<void> => {
  if (!isAllowed || (await isAllowed)) await send();
};

/** Sends nothing before the answer. Events until then are lost; user properties are kept for a yes. */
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
