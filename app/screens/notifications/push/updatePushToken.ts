import { getPushTokenFromNative } from '../../../core/device/hostBridge';
import { baseFetch } from '../../../core/http/baseFetch';
import { endpoints } from '../../../core/http/pushServiceEndpoints';

export const registerToken = (pushToken: string, userId: string): Promise<unknown> =>
  baseFetch(endpoints.token(userId), { method: 'POST', body: JSON.stringify({ pushToken }) });

let calls = 0;
let registered: string | undefined;

/**
 * Lets this phone get the messages of that traveller. The host has a token as soon as notifications are allowed. Never
 * rejects: the next start tries again.
 */
export async function updatePushToken(userId: string): Promise<void> {
  calls += 1;
  const call = calls;
  let registration: string | undefined;
  try {
    const token = await getPushTokenFromNative();
    // Somebody else may have signed in while the host was looking for it.
    if (!token || call !== calls) return;
    registration = `${userId} ${token}`;
    if (registration === registered) return;
    registered = registration;
    await registerToken(token, userId);
  } catch {
    if (registered === registration) registered = undefined;
  }
}
