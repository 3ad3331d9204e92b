import { nativeSdk } from './nativeSdk';
import type { Marketing } from './types';

const absent: Marketing = { setUserAttribute: () => {}, trackEvent: () => {}, logout: () => {} };

/** What the stand-in was told, newest last. */
export const recordedMarketing: { call: keyof Marketing; name?: string; value?: unknown }[] = [];

function createStandIn(): Marketing {
  return {
    setUserAttribute: (name, value) => void recordedMarketing.push({ call: 'setUserAttribute', name, value }),
    trackEvent: (name, value) => void recordedMarketing.push({ call: 'trackEvent', name, value }),
    logout: () => void recordedMarketing.push({ call: 'logout' }),
  };
}

export const marketing = nativeSdk('TavoMarketing', createStandIn, absent);
