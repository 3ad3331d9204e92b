import { botProtection } from '../../platform/botProtection';
import { operatingSystem } from '../../platform/operatingSystem';
import { randomUuid } from '../../platform/randomUuid';
import { getAccessToken, lookUpAccessToken } from '../auth/accessToken';
import { getJSBundleVersion } from '../device/appVersion';
import { isAndroid } from '../device/device';
import { getSharedHeaders } from '../device/hostBridge';
import { inTime } from '../lifecycle/inTime';

export type RequestHeaders = Record<string, string>;

/** Milliseconds for the bot protection to give its cookie: every request stands behind it. */
const PATIENCE = 2000;

/** The full header set of one request. A later setting of a name, in whatever case, replaces an earlier one. */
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
  if (isAndroid()) set('Cookie', (await inTime(botProtection.getCookie(), PATIENCE)) ?? '');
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
