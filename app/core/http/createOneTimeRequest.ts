import { inTime } from '../lifecycle/inTime';
import { hasUserInternetAtom, onReturnOfNetwork } from '../lifecycle/networkState';
import { wait } from '../lifecycle/wait';
import type { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { appStore } from '../state/appStore';
import { stringifyError } from '../texts/stringifyError';
import { createOutcomes, type Outcome, type OutcomesOptions } from './createOutcomes';
import { isNetworkError, isRefusal, isTimeout, withoutAnswer } from './TavoError';

interface OneTimeRequest<Id, Result> extends OutcomesOptions<Id> {
  getLogSource: (id: Id) => LogSource;
  request: (id: Id) => Promise<Result>;
  /** For a service that says no in an answer like any other. */
  isAccepted?: (result: Result) => boolean;
  /** Milliseconds for which the backend may be at a request that it hasn't answered. Until then none is sent again. */
  longestWork?: number;
}

/** Milliseconds after which the traveller hears something. */
const LONGEST_WAIT = 20_000;
const TIMES_ASKED = 4;

const isOnline = () => appStore.get(hasUserInternetAtom);

/** What a request without an answer leaves to believe. */
function getFailure(error: unknown, wasOnline: boolean): 'refused' | 'unsent' | 'cut' | 'lost' {
  // It may have left with a network that came back meanwhile.
  if (isNetworkError(error)) return wasOnline || isOnline() ? 'cut' : 'unsent';
  if (isTimeout(error)) return 'cut';
  return isRefusal(error) ? 'refused' : 'lost';
}

/** A request that must not be sent twice, such as one for money, whatever becomes of its answer. */
export function createOneTimeRequest<Id, Result>({
  getLogSource,
  request,
  isAccepted = () => true,
  longestWork = 120_000,
  ...options
}: OneTimeRequest<Id, Result>) {
  const { getKey } = options;
  /** The backend may still be at them. */
  const open = new Map<string, Promise<unknown>>();
  /** May have arrived though they seem to have failed. */
  const doubtful = new Set<string>();
  const { finish, joining, look } = createOutcomes<Id, Result>(options, (key) => open.has(key));

  /** Looks how it stands, without asking for it. */
  const settle = joining((id) => look(id, TIMES_ASKED));

  /** Never rejects. An answer that comes when nobody waits for it any more counts, too. */
  async function ask(id: Id): Promise<'accepted' | ReturnType<typeof getFailure>> {
    const wasOnline = isOnline();
    try {
      const result = await request(id);
      if (!isAccepted(result)) return 'refused';
      finish(id, result);
      return 'accepted';
    } catch (error) {
      remoteLogger.error(getLogSource(id), stringifyError(withoutAnswer(error) as object));
      return getFailure(error, wasOnline);
    }
  }

  /** Knows it in the end: by the late answer, or by a look once the network is back. */
  const findOutLater = (id: Id) =>
    new Promise<Outcome<Result>>((resolve) => {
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

  const endUnclear = (id: Id): Outcome<Result> => ({ type: 'unclear', later: findOutLater(id) });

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
