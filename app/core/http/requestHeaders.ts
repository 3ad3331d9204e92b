import { botProtection } from '../../platform/botProtection';
import { operatingSystem } from '../../platform/operatingSystem';
import { randomUuid } from '../../platform/randomUuid';
import { getAccessToken, lookUpAccessToken } from '../auth/accessToken';
import { getJSBundleVersion } from '../device/appVersion';
import { isAndroid } from '../device/device';
import { getSharedHeaders } from '../device/hostBridge';
import { waitAtMost } from '../lifecycle/waitAtMost';

export type RequestHeaders = Record<string, string>;

/** Milliseconds to wait for the bot protection's cookie, as every request is delayed by this. */
const PATIENCE = 2000;

/** All headers of one request. Of headers with the same name, in upper or lower case, the last one wins. */
export async function getRequestHeaders(
  extraHeaders: RequestHeaders = {},
  isPersonal = false,
): Promise<RequestHeaders> {
  const sharedHeaders = await getSharedHeaders();
  const token = await (isPersonal ? lookUpAccessToken() : getAccessToken());
  const headers = new Map<string, [name: string, value: string]>();
  const set = (name: string, value: string) => headers.set(name.toLowerCase(), [name, value]);

  set('Content-Type', 'application/json');
  set('X-Correlation-Id', randomUuid());
  if (token) set('Authorization', `Bearer ${token}`);
  if (isAndroid()) set('Cookie', (await waitAtMost(botProtection.getCookie(), PATIENCE)) ?? '');
  set('User-Agent', `TavoApp/${sharedHeaders.appVersion}/${operatingSystem.name}/${operatingSystem.version}`);
  if (getJSBundleVersion()) set('jsBundleVersion', getJSBundleVersion());
  for (const [name, value] of Object.entries(sharedHeaders)) if (value) set(name, value);
  for (const [name, value] of Object.entries(extraHeaders)) set(name, value);
  return Object.fromEntries(headers.values());
}

export function readHeader(headers: RequestHeaders, name: string): string | null {
  const entry = Object.entries(headers).find(([key]) => key.toLowerCase() === name.toLowerCase());
  return entry?.[1] || null;
}
