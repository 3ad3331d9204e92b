import { createUnsentCheck } from '../../../core/http/createUnsentCheck';
import { isNetworkError, isRefusal, isTimeout, toLoggableError } from '../../../core/http/TavoError';
import { onReturnOfNetwork } from '../../../core/lifecycle/networkState';
import { wait } from '../../../core/lifecycle/wait';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import type { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { stringifyError } from '../../../core/texts/stringifyError';

export type CancellationOutcome<Result = unknown> =
  /** Without a result if it was cancelled but the answer was lost. */
  | { type: 'done'; result?: Result | undefined }
  /** Nothing was cancelled. */
  | { type: 'failed'; isRefused?: boolean }
  /** The backend may have cancelled it, or may still do so. `later` resolves once that is known. */
  | { type: 'unclear'; later?: Promise<CancellationOutcome<Result>> };

interface CancellationOptions<Id, Result> {
  /** Identifies what is cancelled. */
  getKey: (id: Id) => string;
  getLogSource: (id: Id) => LogSource;
  request: (id: Id) => Promise<Result>;
  /** For services that report a refusal in an answer with status 200. */
  isAccepted?: (result: Result) => boolean;
  /** Asks the backend whether it is cancelled. Rejects when the backend can't be reached. */
  isCancelled: (id: Id) => Promise<boolean>;
  /** Called once it is known to be cancelled, whatever screen is open by then. */
  onCancelled: (id: Id) => void;
  /** Milliseconds that the backend may keep working on an unanswered request. It isn't sent again before that. */
  longestWork?: number;
}

/** Milliseconds to wait for the answer, then for each check, and between two checks. */
const LONGEST_WAIT = 20_000;
const LONGEST_CHECK = 10_000;
const INTERVAL = 2500;
const CHECKS = 4;

/**
 * Cancels what was bought. When the answer gets lost, the backend is asked whether it is cancelled. The request is only
 * sent again once the backend can't be working on the last one any more: money depends on it.
 */
export function createCancellation<Id, Result>({
  getKey,
  getLogSource,
  request,
  isAccepted = () => true,
  isCancelled,
  onCancelled,
  longestWork = 120_000,
}: CancellationOptions<Id, Result>) {
  type Outcome = CancellationOutcome<Result>;
  const cancelled = new Map<string, Outcome>();
  /** Requests that the backend may still be working on. */
  const underWay = new Map<string, Promise<unknown>>();
  /** Keys of requests that seemed to fail but may have reached the backend. */
  const doubtful = new Set<string>();

  function finish(id: Id, result?: Result): Outcome {
    const known = cancelled.get(getKey(id));
    if (known) return known;
    const outcome: Outcome = { type: 'done', result };
    cancelled.set(getKey(id), outcome);
    onCancelled(id);
    return outcome;
  }

  /** Callers that ask while an answer is awaited share it. What is cancelled is never sent or checked again. */
  function joining(begin: (id: Id) => Promise<Outcome>) {
    const running = new Map<string, Promise<Outcome>>();
    return async (id: Id): Promise<Outcome> => {
      const key = getKey(id);
      const known = cancelled.get(key);
      if (known) return known;
      const begun = running.get(key) ?? begin(id).finally(() => running.delete(key));
      running.set(key, begun);
      const outcome = await begun;
      return cancelled.get(key) ?? outcome;
    };
  }

  /** Asks the backend whether it is cancelled. Asks again, up to `times` times, until it is. */
  async function check(id: Id, times = CHECKS): Promise<Outcome> {
    const isFound = await waitAtMost(isCancelled(id), LONGEST_CHECK).catch(doNothingAndReturnUndefined);
    if (isFound) return finish(id);
    if (isFound === undefined) return { type: 'unclear' };
    if (times === 1) return { type: underWay.has(getKey(id)) ? 'unclear' : 'failed' };
    await wait(INTERVAL);
    return check(id, times - 1);
  }

  /** For travellers who don't know yet how it ended. Sends nothing. */
  const checkAgain = joining((id) => check(id));

  /** Sends the request. Never rejects. An answer that arrives after the caller gave up still counts. */
  async function send(id: Id): Promise<'accepted' | 'refused' | 'unsent' | 'cut' | 'lost'> {
    const isUnsent = createUnsentCheck();
    try {
      const result = await request(id);
      if (!isAccepted(result)) return 'refused';
      finish(id, result);
      return 'accepted';
    } catch (error) {
      remoteLogger.error(getLogSource(id), stringifyError(toLoggableError(error) as object));
      if (isUnsent(error)) return 'unsent';
      if (isNetworkError(error) || isTimeout(error)) return 'cut';
      return isRefusal(error) ? 'refused' : 'lost';
    }
  }

  /** Resolves once the outcome is certain: when the late answer arrives, or by checking when the network returns. */
  const findOutLater = (id: Id) =>
    new Promise<Outcome>((resolve) => {
      const tell = async () => {
        const outcome = await checkAgain(id);
        if (outcome.type === 'unclear') return;
        stop();
        resolve(outcome);
      };
      const stop = onReturnOfNetwork(tell);
      const work = underWay.get(getKey(id));
      if (!work) return;
      waitAtMost(work, longestWork).then(() => {
        underWay.delete(getKey(id));
        tell();
      });
    });

  const cancel = joining(async (id) => {
    const key = getKey(id);
    const follow = (outcome: Outcome): Outcome =>
      outcome.type === 'unclear' ? { type: 'unclear', later: findOutLater(id) } : outcome;
    if (doubtful.has(key)) {
      const earlier = await check(id, 1);
      if (earlier.type !== 'failed') return follow(earlier);
    }
    const answer = send(id);
    // After a cut connection the backend may still be working on the request.
    const work = answer.then((heard) => (heard === 'cut' ? wait(longestWork) : undefined));
    underWay.set(key, work);
    work.then(() => underWay.get(key) === work && underWay.delete(key));
    const heard = await waitAtMost(answer, LONGEST_WAIT);
    if (heard === 'accepted') return finish(id);
    if (heard === 'unsent') return { type: 'failed' };
    const isRefused = heard === 'refused';
    if (isRefused) doubtful.delete(key);
    else doubtful.add(key);
    const outcome = await check(id, isRefused ? 1 : CHECKS);
    return outcome.type === 'failed' ? { type: 'failed', isRefused } : follow(outcome);
  });

  return { cancel, checkAgain };
}
