import { nativeSdk } from './nativeSdk';
import { operatingSystem } from './operatingSystem';
import { platformFetch } from './platformFetch';
import type { BotCheck, BotProtection } from './types';

const FORBIDDEN = 403;

/** Takes every answer as it is. */
const absent: BotCheck = { setSdkKey: () => {}, getCookie: async () => '', answerChallenge: async () => false };

const check = nativeSdk('TavoBotProtection', () => absent, absent);

async function hasPassed(url: string, refusal: Response): Promise<boolean> {
  const headers: Record<string, string> = {};
  refusal.headers.forEach((value, name) => {
    headers[name] = value;
  });
  return check.answerChallenge(url, headers, await refusal.text());
}

export const botProtection: BotProtection = {
  setSdkKey: (key) => check.setSdkKey(key),
  getCookie: () => check.getCookie(),
  async fetch(url, { datadome: isProtected, ...init }) {
    const response = await platformFetch(url, init);
    if (check === absent || !isProtected || response.status !== FORBIDDEN) return response;
    // Whoever asked reads the refusal, too.
    if (!(await hasPassed(url, response.clone()).catch(() => false))) return response;
    const proof = operatingSystem.name === 'android' && { Cookie: await check.getCookie() };
    return platformFetch(url, { ...init, headers: { ...(init.headers as Record<string, string>), ...proof } });
  },
};
