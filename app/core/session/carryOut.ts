import { isNotFound, isRefusal, isTimeout } from '../http/TavoError';
import { inTime } from '../lifecycle/inTime';
import { hasUserInternetAtom } from '../lifecycle/networkState';
import { wait } from '../lifecycle/wait';
import { appStore } from '../state/appStore';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';

export interface OwnChange<Result, Data> {
  send: () => Promise<Result>;
  /** How it stands. Has to reject when nobody can be asked: a failed load isn't "none". */
  load: () => Promise<Data>;
  /** Whether that is what was wanted. For what is added ask `hasNewEntry`. */
  isDone: (now: Data) => boolean;
  /** Names what would be there twice if it were sent twice: its kind and all that it holds. */
  addition?: string;
}

/** What became of a change. `now` is how it stands, where the backend was asked and has told. */
export type ChangeOutcome<Result, Data> =
  /** The result is missing when only its answer was lost; `now` is there instead. */
  | { type: 'done'; result?: Result; now?: Data }
  /** What is unclear may still happen: the backend is at it, or nobody can be asked. Most screens tell it as a failure. */
  | { type: 'failed' | 'unclear'; error: unknown; now?: Data }
  /**
   * Somebody else, or nobody, is signed in by now: nothing may change, open or be said. It is no success: a login that has run out ends
   * so, too, and then the change was refused.
   */
  | { type: 'left' };

/** Milliseconds: after the first two the traveller hears something. */
const PATIENCE = 15_000;
const LONGEST_LOOK = 5_000;
/** For a backend whose answer a gateway no longer awaits. */
const WORK_AFTER_TIMEOUT = 15_000;

/** Resolves once the backend is through with a request, however late: then it is worth asking how it stands. */
export const untilOver = (answer: Promise<unknown>): Promise<void> =>
  answer.then(doNothingAndReturnUndefined, (error) => (isTimeout(error) ? wait(WORK_AFTER_TIMEOUT) : undefined));

/** No answer isn't a no; nor is a 404, when something was to be deleted. */
export const isNo = (error: unknown): boolean => isRefusal(error) && !isNotFound(error);

/** After an error: asks whether what was wanted is there all the same. */
export async function look<Result, Data>(
  { load, isDone }: OwnChange<Result, Data>,
  error: unknown,
  isSameTraveller: () => boolean,
): Promise<ChangeOutcome<Result, Data>> {
  if (!isSameTraveller()) return { type: 'left' };
  const now = await inTime((async () => load())(), LONGEST_LOOK).catch(doNothingAndReturnUndefined);
  if (!isSameTraveller()) return { type: 'left' };
  if (now === undefined) return { type: 'unclear', error };
  return isDone(now) ? { type: 'done', now } : { type: 'failed', error, now };
}

/** Sends a change. Before it counts as failed, the backend is asked how it stands. */
export async function carryOut<Result, Data>(
  change: OwnChange<Result, Data>,
  isSameTraveller: () => boolean,
): Promise<ChangeOutcome<Result, Data>> {
  const canArrive = appStore.get(hasUserInternetAtom);
  const answer = (async () => change.send())();
  const toError = (error: unknown) => ({ error });
  const heard = await inTime(
    answer.then((result) => ({ result }), toError),
    PATIENCE,
  );
  if (heard && 'result' in heard) return isSameTraveller() ? { type: 'done', ...heard } : { type: 'left' };

  const { error } = heard ?? toError(new Error('No answer in time'));
  const found = await look(change, error, isSameTraveller);
  if (found.type === 'left' || found.type === 'done') return found;
  const mayBeAtIt = !heard || isTimeout(error);
  const isUnclear = canArrive && !isNo(error) && (mayBeAtIt || found.type === 'unclear');
  return { ...found, type: isUnclear ? 'unclear' : 'failed' };
}
