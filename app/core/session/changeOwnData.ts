import { isNotFound, isRefusal, isTimeout } from '../http/TavoError';
import { inTime, inTimeOrFail } from '../lifecycle/inTime';
import { hasUserInternetAtom } from '../lifecycle/networkState';
import { wait } from '../lifecycle/wait';
import { appStore } from '../state/appStore';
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
  /**
   * Instead of `failed` as long as it may still happen: the backend is at it, or nobody can be asked. `answered` resolves once the
   * request has ended, however late, and whoever was at it has had the time to.
   */
  unclear?: (answered: Promise<unknown>) => End;
  /** Somebody else, or nobody, is signed in by now: nothing may change, open or be said. */
  left: () => End;
}

/** An addition that may have arrived though it seems to have failed. */
interface LostAddition {
  error: unknown;
  isDone: (now: never) => boolean;
  answer: Promise<unknown>;
  /** Until then the backend may still be at it. */
  end: number;
}

/** Milliseconds: after the first two the traveller hears something. */
const PATIENCE = 15_000;
const LONGEST_LOOK = 5_000;
const LONGEST_WORK = 120_000;
/** For a backend whose answer a gateway no longer awaits. */
const WORK_AFTER_TIMEOUT = 15_000;

/** Of one traveller. */
const lostAdditions = { userId: getUserId(), byName: new Map<string, LostAddition>() };

function getLostAdditions(): Map<string, LostAddition> {
  const userId = getUserId();
  if (lostAdditions.userId !== userId) Object.assign(lostAdditions, { userId, byName: new Map() });
  return lostAdditions.byName;
}

/** No answer isn't a no; nor is a 404, when something was to be deleted. */
const isAnswer = (error: unknown): boolean => isRefusal(error) && !isNotFound(error);

/**
 * Changes what is the traveller's own. Before it counts as failed, the backend is asked how it stands; an addition that got
 * no answer is looked for before it is sent again.
 */
export async function changeOwnData<Result, Data, End>(change: OwnChange<Result, Data, End>): Promise<End> {
  const { send, load, addition = '', done, failed, unclear, left } = change;
  const isSameTraveller = rememberTraveller();
  const additions = getLostAdditions();
  const lost = additions.get(addition);
  // The traveller may have seen a newer list since: what counts is what was there before the first try.
  const isDone = (lost?.isDone as typeof change.isDone | undefined) ?? change.isDone;

  /** Ends it, unless it is known not to have been done. */
  const look = async (
    error: unknown,
    otherwise: (now: Data) => End | Promise<End>,
    whenNobodyTells = () => failed(error),
  ): Promise<End> => {
    const now = await inTime((async () => load())(), LONGEST_LOOK).catch(doNothingAndReturnUndefined);
    if (!isSameTraveller()) return left();
    if (now === undefined) return whenNobodyTells();
    if (!isDone(now)) return otherwise(now);
    additions.delete(addition);
    return done(undefined, now);
  };

  const sendIt = async (): Promise<End> => {
    const isUnderWay = lost !== undefined && Date.now() < lost.end;
    const canArrive = appStore.get(hasUserInternetAtom);
    const answer = isUnderWay ? (lost.answer as Promise<Result>) : (async () => send())();
    const end = isUnderWay ? lost.end : Date.now() + LONGEST_WORK;
    let isAnswered = false;
    const giveTime = (error: unknown) => (isTimeout(error) ? wait(WORK_AFTER_TIMEOUT) : undefined);
    const answered = answer.then(doNothingAndReturnUndefined, giveTime).then(() => {
      isAnswered = true;
    });
    const ended = await inTimeOrFail(answer, PATIENCE, 'No answer in time').then(
      (result) => ({ result }),
      (error: unknown) => ({ error }),
    );
    if (!isSameTraveller()) return left();
    additions.delete(addition);
    if (!('error' in ended)) return done(ended.result);
    const { error } = ended;
    // What is done already can't be done again.
    if (isAnswer(error)) return look(error, (now) => failed(error, now));
    if (addition) remember(additions, addition, { error, isDone, answer, end });
    const tellDoubt = unclear && canArrive ? () => unclear(answered) : undefined;
    return look(error, (now) => (tellDoubt && !isAnswered ? tellDoubt() : failed(error, now)), tellDoubt);
  };

  return lost ? look(lost.error, sendIt) : sendIt();
}

function remember(additions: Map<string, LostAddition>, name: string, lost: LostAddition): void {
  additions.set(name, lost);
  const end = () => {
    lost.end = 0;
  };
  lost.answer.then(end, end);
}
