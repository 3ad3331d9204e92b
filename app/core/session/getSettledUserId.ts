import { getUserStateFromAsyncStorage } from './storedUser';
import { getUserId } from './userId';

const POLL_MS = 50;
const MAX_POLLS = 100;

/** The signed-in user's id. While the app starts, waits until the stored user is either restored or signed out. */
export async function getSettledUserId(): Promise<string | null> {
  for (let poll = 0; poll < MAX_POLLS && !getUserId(); poll += 1) {
    if (!(await getUserStateFromAsyncStorage())) break;
    await new Promise<void>((resolve) => setTimeout(() => resolve(), POLL_MS));
  }
  return getUserId();
}
