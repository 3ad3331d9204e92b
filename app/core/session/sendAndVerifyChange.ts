import { createUnsentCheck } from '../http/createUnsentCheck';
import { isNotFound, isRefusal, isTimeout } from '../http/TavoError';
import { wait } from '../lifecycle/wait';
import { waitAtMost } from '../lifecycle/waitAtMost';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';

export interface OwnChange<Result, Data> {
  send: () => Promise<Result>;
  /** Loads the current data. Must reject when the backend can't be reached: a failed load isn't an empty list. */
  load: () => Promise<Data>;
  /** Whether the loaded data contains the change. For additions use `hasNewEntry`. */
  isDone: (now: Data) => boolean;
  /** For additions, which could end up there twice: identifies this one by its kind and content. */
  addition?: string;
}

/** The outcome of a change. `now` is the current data, if it was loaded. */
export type ChangeOutcome<Result, Data> =
  /** Has `now` instead of a result if the answer was lost. */
  | { type: 'done'; result?: Result; now?: Data }
  /**
   * An unclear change may still happen: the backend may be working on it, or couldn't be reached. Most screens treat
   * this as a failure.
   */
  | { type: 'failed' | 'unclear'; error: unknown; now?: Data }
  /**
   * The traveller has signed out or changed meanwhile, or is asked for a new login: change, open and say nothing. Not a
   * success: when an expired login ends this way, the change was refused.
   */
  | { type: 'left' };

/** Milliseconds to wait for the answer, then for the check. After both, the traveller learns the outcome. */
const PATIENCE = 15_000;
const LONGEST_LOOK = 5_000;
/** Milliseconds that the backend may keep working after a gateway's timeout. */
const WORK_AFTER_TIMEOUT = 15_000;

/** Resolves once the backend has finished with a request, so that checking the outcome makes sense. */
export const whenBackendIsDone = (answer: Promise<unknown>): Promise<void> =>
  answer.then(doNothingAndReturnUndefined, (error) => (isTimeout(error) ? wait(WORK_AFTER_TIMEOUT) : undefined));

/** Whether the backend refused. A missing answer isn't a refusal; neither is 404, since the entry to delete is gone. */
export const hasBackendRefused = (error: unknown): boolean => isRefusal(error) && !isNotFound(error);

/** After an error, checks whether the change was made all the same. */
export async function checkOutcome<Result, Data>(
  { load, isDone }: OwnChange<Result, Data>,
  error: unknown,
  isSameTraveller: () => boolean,
): Promise<ChangeOutcome<Result, Data>> {
  if (!isSameTraveller()) return { type: 'left' };
  const now = await waitAtMost((async () => load())(), LONGEST_LOOK).catch(doNothingAndReturnUndefined);
  if (!isSameTraveller()) return { type: 'left' };
  if (now === undefined) return { type: 'unclear', error };
  return isDone(now) ? { type: 'done', now } : { type: 'failed', error, now };
}

/** Sends a change. If that fails, checks with the backend before reporting a failure. */
export async function sendAndVerifyChange<Result, Data>(
  change: OwnChange<Result, Data>,
  isSameTraveller: () => boolean,
): Promise<ChangeOutcome<Result, Data>> {
  const isUnsent = createUnsentCheck();
  const answer = (async () => change.send())();
  const toError = (error: unknown) => ({ error });
  const heard = await waitAtMost(
    answer.then((result) => ({ result }), toError),
    PATIENCE,
  );
  if (heard && 'result' in heard) return isSameTraveller() ? { type: 'done', ...heard } : { type: 'left' };

  const { error } = heard ?? toError(new Error('No answer in time'));
  const found = await checkOutcome(change, error, isSameTraveller);
  if (found.type === 'left' || found.type === 'done') return found;
  const mayBeAtIt = !heard || isTimeout(error);
  const isUnclear = !isUnsent(error) && !hasBackendRefused(error) && (mayBeAtIt || found.type === 'unclear');
  return { ...found, type: isUnclear ? 'unclear' : 'failed' };
}
