import { nativeSdk } from './nativeSdk';
import { operatingSystem } from './operatingSystem';
import { platformFetch } from './platformFetch';
import { trackSystemWindow } from './systemWindows';
import type { BotCheck, BotProtection } from './types';

const FORBIDDEN = 403;

/** Used without bot protection: passes every answer on. */
const absent: BotCheck = { setSdkKey: () => {}, getCookie: async () => '', answerChallenge: async () => false };

const check = nativeSdk('TavoBotProtection', () => absent, absent);

function toRecord(headers: Headers): Record<string, string> {
  const record: Record<string, string> = {};
  headers.forEach((value, name) => {
    record[name] = value;
  });
  return record;
}

export const botProtection: BotProtection = {
  setSdkKey: (key) => check.setSdkKey(key),
  getCookie: () => check.getCookie(),
  async fetch(url, { datadome: isProtected, ...init }) {
    const response = await platformFetch(url, init);
    if (check === absent || !isProtected || response.status !== FORBIDDEN) return response;
    const { status, headers } = response;
    const body = await response.text().catch(() => '');
    const hasPassed = await trackSystemWindow(check.answerChallenge(url, toRecord(headers), body)).catch(() => false);
    // The caller also needs the body, which has already been read. `response.clone()` fails on script engines without
    // TextDecoder.
    if (!hasPassed) return new Response(body, { status, headers });
    const proof = operatingSystem.name === 'android' && { Cookie: await check.getCookie() };
    return platformFetch(url, { ...init, headers: { ...(init.headers as Record<string, string>), ...proof } });
  },
};
