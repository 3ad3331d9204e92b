import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { readStoredUser } from './storedUser';
import { getUserId } from './userId';

/** Milliseconds. */
const PAUSE = 50;
const PATIENCE = 5000;

/** The signed-in user's id. While the app starts, waits until the stored user is either restored or signed out. */
export async function getSettledUserId(): Promise<string | null> {
  const end = Date.now() + PATIENCE;
  while (!getUserId() && Date.now() < end) {
    if ((await readStoredUser().catch(doNothingAndReturnUndefined)) === null) break;
    await new Promise<void>((resolve) => setTimeout(() => resolve(), PAUSE));
  }
  return getUserId();
}
