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
  /** For services that report a refusal in an answer with status 200. */
  isAccepted?: (result: Result) => boolean;
  /** Milliseconds that the backend may keep working on an unanswered request. It isn't sent again before that. */
  longestWork?: number;
}

/** Milliseconds until the traveller is told something. */
const LONGEST_WAIT = 20_000;
const TIMES_ASKED = 4;

const isOnline = () => appStore.get(hasUserInternetAtom);

/** Classifies a failed request: refused, never sent, cut off on its way, or lost in some other way. */
function getFailure(error: unknown, wasOnline: boolean): 'refused' | 'unsent' | 'cut' | 'lost' {
  // The network may have returned in time to send the request.
  if (isNetworkError(error)) return wasOnline || isOnline() ? 'cut' : 'unsent';
  if (isTimeout(error)) return 'cut';
  return isRefusal(error) ? 'refused' : 'lost';
}

/** For requests that must never be carried out twice, such as payments, even if an answer gets lost. */
export function createOneTimeRequest<Id, Result>({
  getLogSource,
  request,
  isAccepted = () => true,
  longestWork = 120_000,
  ...options
}: OneTimeRequest<Id, Result>) {
  const { getKey } = options;
  /** Requests that the backend may still be working on. */
  const open = new Map<string, Promise<unknown>>();
  /** Keys of requests that seemed to fail but may have reached the backend. */
  const doubtful = new Set<string>();
  const { finish, joining, look } = createOutcomes<Id, Result>(options, (key) => open.has(key));

  /** Checks whether the request was carried out, without sending it. */
  const settle = joining((id) => look(id, TIMES_ASKED));

  /** Sends the request. Never rejects. An answer that arrives after the caller gave up still counts. */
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

  /** Resolves once the outcome is certain: when the late answer arrives, or by checking when the network returns. */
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

  /**
   * Sends the request. If an earlier try may have reached the backend, checks first and only sends again if it wasn't
   * carried out.
   */
  const send = joining(async (id) => {
    const key = getKey(id);
    if (doubtful.has(key)) {
      const earlier = await look(id, 1);
      if (earlier.type !== 'failed') return earlier.type === 'unclear' ? endUnclear(id) : earlier;
    }
    const answer = ask(id);
    // After a cut connection the backend may still be working on the request.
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
