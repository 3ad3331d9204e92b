import { getPushTokenFromNative, hasPushPermissionForApp } from '../../../core/device/hostBridge';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { wait } from '../../../core/lifecycle/wait';

export const registerToken = (pushToken: string, userId: string): Promise<unknown> =>
  baseFetch(endpoints.token(userId), { method: 'POST', body: JSON.stringify({ pushToken }) });

const latestRequest = trackLatestRequest();
let registered: string | undefined;

/** Milliseconds between the attempts to read the push token. */
const PAUSES = [1000, 4000, 15_000];

/** On iOS, the token arrives some time after notifications have been allowed. */
async function findToken(isWanted: () => boolean): Promise<string | null> {
  for (const pause of PAUSES) {
    const token = await getPushTokenFromNative();
    if (token || !(await hasPushPermissionForApp())) return token;
    await wait(pause);
    if (!isWanted()) return null;
  }
  return getPushTokenFromNative();
}

/** Registers this phone for the traveller's push messages. Never rejects; the next return to the app tries again. */
export async function updatePushToken(userId: string): Promise<void> {
  const isNewest = latestRequest.begin();
  let registration: string | undefined;
  try {
    const token = await findToken(isNewest);
    // Another traveller may have signed in while the token was being read.
    if (!token || !isNewest()) return;
    registration = `${userId} ${token}`;
    if (registration === registered) return;
    registered = registration;
    await registerToken(token, userId);
  } catch {
    if (registered === registration) registered = undefined;
  }
}
