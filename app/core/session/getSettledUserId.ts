import { inTime } from '../lifecycle/inTime';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { getUserId } from './userId';

/** Milliseconds for the phone and its host to tell: what asks is a screen's first load. */
const PATIENCE = 5000;

let settling: Promise<void> = Promise.resolve();

/** The start tells here what it does to find out who is signed in. */
export function waitForUserOf(start: Promise<void>): void {
  settling = start.catch(doNothingAndReturnUndefined);
}

/** The signed-in user's id. While the app starts, waits until the stored user is either restored or signed out. */
export async function getSettledUserId(): Promise<string | null> {
  if (!getUserId()) await inTime(settling, PATIENCE);
  return getUserId();
}
