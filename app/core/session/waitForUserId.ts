import { waitAtMost } from '../lifecycle/waitAtMost';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { getUserId } from './userId';

/** Milliseconds to wait for the phone and its host. Screens' first loads are delayed by this. */
const PATIENCE = 5000;

let settling: Promise<void> = Promise.resolve();

/** Called at start-up with the promise that finds out who is signed in. */
export function setPendingUserLookup(start: Promise<void>): void {
  settling = start.catch(doNothingAndReturnUndefined);
}

/** The signed-in user's id. While the app starts, waits until the stored user is either restored or signed out. */
export async function waitForUserId(): Promise<string | null> {
  if (!getUserId()) await waitAtMost(settling, PATIENCE);
  return getUserId();
}
