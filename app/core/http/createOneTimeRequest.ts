import { inTime } from '../lifecycle/inTime';
import { hasUserInternetAtom, onReturnOfNetwork } from '../lifecycle/networkState';
import { wait } from '../lifecycle/wait';
import type { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { appStore } from '../state/appStore';
import { stringifyError } from '../texts/stringifyError';
import { isNetworkError, isRefusal, isTimeout, withoutAnswer } from './TavoError';

export type Outcome<Result> =
  /** The result is missing when only its answer was lost. */
  | { type: 'done'; result?: Result | undefined }
  /** Everything is as it was. */
  | { type: 'failed'; isRefused?: boolean }
  /** The request may have arrived, or the backend may still be at it. `later` tells once somebody knows. */
  | { type: 'unclear'; later?: Promise<Outcome<Result>> };

interface OneTimeRequest<Id, Result> {
  /** Tells one from another. */
  getKey: (id: Id) => string;
  getLogSource: (id: Id) => LogSource;
  request: (id: Id) => Promise<Result>;
  /** For a service that says no in an answer like any other. */
  isAccepted?: (result: Result) => boolean;
  /** Looks whether the backend has done it. Rejects when nobody can be asked. */
  isDone: (id: Id) => Promise<boolean>;
  /** Once it is known to be done, whatever is on the screen by then. */
  onDone: (id: Id) => void;
  /** Milliseconds for which the backend may be at a request that it hasn't answered. Until then none is sent again. */
  longestWork?: number;
}

/** Milliseconds after which the traveller hears something. */
const LONGEST_WAIT = 20_000;
/** Milliseconds for one look at how it stands. */
const LONGEST_LOOK = 10_000;
const INTERVAL = 2500;
const TIMES_ASKED = 4;

/** A request that must not be sent twice, such as one for money, whatever becomes of its answer. */
export function createOneTimeRequest<Id, Result>({
  getKey,
  getLogSource,
  request,
  isAccepted = () => true,
  isDone,
  onDone,
  longestWork = 120_000,
}: OneTimeRequest<Id, Result>) {
  type Ended = Outcome<Result>;
  const done = new Map<string, Ended>();
  /** The backend may still be at them. */
  const open = new Map<string, Promise<unknown>>();
  /** May have arrived though they seem to have failed. */
  const doubtful = new Set<string>();

  function finish(id: Id, result?: Result): Ended {
    const known = done.get(getKey(id));
    if (known) return known;
    const ended: Ended = { type: 'done', result };
    done.set(getKey(id), ended);
    onDone(id);
    return ended;
  }

  /** Whoever asks while one is under way joins it, and what is done stays done. */
  function joining(begin: (id: Id) => Promise<Ended>) {
    const running = new Map<string, Promise<Ended>>();
    return async (id: Id): Promise<Ended> => {
      const key = getKey(id);
      const known = done.get(key);
      if (known) return known;
      const begun = running.get(key) ?? begin(id).finally(() => running.delete(key));
      running.set(key, begun);
      const ended = await begun;
      return done.get(key) ?? ended;
    };
  }

  async function look(id: Id, timesAsked: number): Promise<Ended> {
    try {
      for (let asked = 1; ; asked += 1) {
        const isFound = await inTime(isDone(id), LONGEST_LOOK);
        if (isFound) return finish(id);
        if (isFound === undefined) return { type: 'unclear' };
        if (asked >= timesAsked) return { type: open.has(getKey(id)) ? 'unclear' : 'failed' };
        await wait(INTERVAL);
      }
    } catch {
      return { type: 'unclear' };
    }
  }

  /** Looks how it stands, without asking for it. */
  const settle = joining((id) => look(id, TIMES_ASKED));

  /** Never rejects. An answer that comes when nobody waits for it any more counts, too. */
  async function ask(id: Id): Promise<'accepted' | 'refused' | 'unsent' | 'cut' | 'lost'> {
    const isOnline = () => appStore.get(hasUserInternetAtom);
    const wasOnline = isOnline();
    try {
      const result = await request(id);
      if (!isAccepted(result)) return 'refused';
      finish(id, result);
      return 'accepted';
    } catch (error) {
      remoteLogger.error(getLogSource(id), stringifyError(withoutAnswer(error) as object));
      // It may have left with a network that came back meanwhile.
      if (isNetworkError(error)) return wasOnline || isOnline() ? 'cut' : 'unsent';
      if (isTimeout(error)) return 'cut';
      return isRefusal(error) ? 'refused' : 'lost';
    }
  }

  /** Knows it in the end: by the late answer, or by a look once the network is back. */
  const findOutLater = (id: Id) =>
    new Promise<Ended>((resolve) => {
      const tell = async () => {
        const ended = await settle(id);
        if (ended.type === 'unclear') return;
        stop();
        resolve(ended);
      };
      const stop = onReturnOfNetwork(tell);
      const work = open.get(getKey(id));
      if (!work) return;
      inTime(work, longestWork).then(() => {
        open.delete(getKey(id));
        tell();
      });
    });

  const endUnclear = (id: Id): Ended => ({ type: 'unclear', later: findOutLater(id) });

  /** Asks for it, once. After an end in doubt it looks first, and asks again only for what isn't done. */
  const send = joining(async (id) => {
    const key = getKey(id);
    if (doubtful.has(key)) {
      const earlier = await look(id, 1);
      if (earlier.type !== 'failed') return earlier.type === 'unclear' ? endUnclear(id) : earlier;
    }
    const answer = ask(id);
    // A backend that nobody listens to any more may still be at it.
    const work = answer.then((heard) => (heard === 'cut' ? wait(longestWork) : undefined));
    open.set(key, work);
    work.then(() => open.get(key) === work && open.delete(key));
    const heard = await inTime(answer, LONGEST_WAIT);
    if (heard === 'accepted') return finish(id);
    if (heard === 'unsent') return { type: 'failed' };
    const isRefused = heard === 'refused';
    if (isRefused) doubtful.delete(key);
    else doubtful.add(key);
    const ended = await look(id, isRefused ? 1 : TIMES_ASKED);
    if (ended.type === 'unclear') return endUnclear(id);
    return ended.type === 'failed' ? { type: 'failed', isRefused } : ended;
  });

  return { send, settle };
}
