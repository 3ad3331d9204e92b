import { getPushTokenFromNative, hasPushPermissionForApp } from '../../../core/device/hostBridge';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/pushServiceEndpoints';
import { createNewest } from '../../../core/lifecycle/newest';
import { wait } from '../../../core/lifecycle/wait';

export const registerToken = (pushToken: string, userId: string): Promise<unknown> =>
  baseFetch(endpoints.token(userId), { method: 'POST', body: JSON.stringify({ pushToken }) });

const newest = createNewest();
let registered: string | undefined;

/** Milliseconds before each next look for a token. */
const PAUSES = [1000, 4000, 15_000];

/** An iPhone asks for its token when notifications are allowed, and has it some time after that. */
async function findToken(isWanted: () => boolean): Promise<string | null> {
  for (const pause of PAUSES) {
    const token = await getPushTokenFromNative();
    if (token || !(await hasPushPermissionForApp())) return token;
    await wait(pause);
    if (!isWanted()) return null;
  }
  return getPushTokenFromNative();
}

/** Lets this phone get the messages of that traveller. Never rejects: the next return to the app tries again. */
export async function updatePushToken(userId: string): Promise<void> {
  const isNewest = newest.begin();
  let registration: string | undefined;
  try {
    const token = await findToken(isNewest);
    // Somebody else may have signed in while the host was looking for it.
    if (!token || !isNewest()) return;
    registration = `${userId} ${token}`;
    if (registration === registered) return;
    registered = registration;
    await registerToken(token, userId);
  } catch {
    if (registered === registration) registered = undefined;
  }
}
