import { isNotFound, isRefusal } from '../http/TavoError';
import { inTime, inTimeOrFail } from '../lifecycle/inTime';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { rememberTraveller } from './rememberTraveller';
import { getUserId } from './userId';

interface OwnChange<Result, Data, End> {
  send: () => Promise<Result>;
  /** How it stands. Has to reject when nobody can be asked: a failed load isn't "none". */
  load: () => Promise<Data>;
  /** Whether that is what was wanted. For what is added ask `hasNewEntry`. */
  isDone: (now: Data) => boolean;
  /** Names what would be there twice if it were sent twice: its kind and all that it holds. */
  addition?: string;
  /** The result is missing when only its answer was lost; `now` is there instead. */
  done: (result?: Result, now?: Data) => End;
  /** `now` is what is there instead, to be shown; missing when nobody can be asked. */
  failed: (error: unknown, now?: Data) => End;
  /** Somebody else, or nobody, is signed in by now: nothing may change, open or be said. */
  left: () => End;
}

/** An addition that may have arrived though it seems to have failed. */
interface LostAddition {
  error: unknown;
  isDone: (now: never) => boolean;
  /** While it may still come. */
  answer?: Promise<unknown> | undefined;
}

/** Milliseconds: after both the traveller hears something. */
const PATIENCE = 15_000;
const LONGEST_LOOK = 5_000;

/** By user and addition. */
const lostAdditions = new Map<string, LostAddition>();

/** No answer isn't a no; nor is a 404, when something was to be deleted. */
const isAnswer = (error: unknown): boolean => isRefusal(error) && !isNotFound(error);

/**
 * Changes what is the traveller's own. Before it counts as failed, the backend is asked how it stands; an addition that got
 * no answer is looked for before it is sent again.
 */
export async function changeOwnData<Result, Data, End>(change: OwnChange<Result, Data, End>): Promise<End> {
  const { send, load, addition, done, failed, left } = change;
  const isSameTraveller = rememberTraveller();
  const key = addition && `${getUserId()} ${addition}`;
  const lost = key ? lostAdditions.get(key) : undefined;
  // The traveller may have seen a newer list since: what counts is what was there before the first try.
  const isDone = (lost?.isDone as typeof change.isDone | undefined) ?? change.isDone;
  const forget = () => key && lostAdditions.delete(key);

  /** Ends it, unless it is known not to have been done and may be sent. */
  const look = async (error: unknown, end: (now: Data) => End | Promise<End>): Promise<End> => {
    const now = await inTime((async () => load())(), LONGEST_LOOK).catch(doNothingAndReturnUndefined);
    if (!isSameTraveller()) return left();
    if (now === undefined) return failed(error);
    if (!isDone(now)) return end(now);
    forget();
    return done(undefined, now);
  };

  const sendIt = async (): Promise<End> => {
    const answer = (lost?.answer as Promise<Result> | undefined) ?? (async () => send())();
    const ended = await inTimeOrFail(answer, PATIENCE, 'No answer in time').then(
      (result) => ({ result }),
      (error: unknown) => ({ error }),
    );
    const hasFailed = 'error' in ended;
    if (!hasFailed || isAnswer(ended.error)) {
      forget();
      if (!isSameTraveller()) return left();
      return hasFailed ? failed(ended.error) : done(ended.result);
    }
    if (key) remember(key, { error: ended.error, isDone, answer });
    return isSameTraveller() ? look(ended.error, (now) => failed(ended.error, now)) : left();
  };

  return lost ? look(lost.error, sendIt) : sendIt();
}

function remember(key: string, lost: LostAddition): void {
  lostAdditions.set(key, lost);
  lost.answer?.catch(() => {
    lost.answer = undefined;
  });
}
